import { useState } from 'react';
import { View } from 'react-native';
import type { SubReferralMember } from '@/model/partners';
import { dateText } from '@/pure/dates';
import { EditRebateTakeDetail as editShares } from '@/services/api/partners';
import { useParams } from '@/services/navigation';
import { Label } from '@/ui/Label';
import { NothingChosen } from '@/ui/states/NothingChosen';
import { Column, Columns, Panel } from '../parts/Panel';
import { RebateForm, ShareField } from './RebateForm';

/** Sets what a gold partner keeps of a sub-referral's rebate and markup. */
export default function SubReferralDetail() {
  const { detail } = useParams<'ReferralDetail'>();
  return detail ? <Editor member={detail} /> : <NothingChosen />;
}

const Editor = ({ member }: { member: SubReferralMember }) => {
  const settings = member.referral_setting_gold_commission ?? {};
  const [rebateShare, setRebateShare] = useState(String(settings.minimum_commission_percentage_take ?? 0));
  const [markupTake, setMarkupTake] = useState(String(settings.recom_commission_percentage_take ?? 0));
  const send = () =>
    editShares({
      referral_id: settings.referral_id ?? member.id,
      minimum_commission_percentage_take: rebateShare,
      recom_commission_percentage_take: markupTake,
    });

  return (
    <RebateForm send={send}>
      <Panel
        title={member.first_name}
        subtitle={member.email}
        aside={
          <View>
            <Label size={10} color="textGrey">
              Active Since
            </Label>
            <Label medium color="dark1">
              {dateText(member.actived_date)}
            </Label>
          </View>
        }
      >
        <Columns>
          <Column label="Total Account" value={member.total_lifetime_account} />
          <Column label="Total Lot" value={member.total_lifetime_lot} />
          <Column label="Sales Name" value={member.sales_first_name} />
        </Columns>
      </Panel>
      <Panel>
        <Columns>
          <Column label="Rebate" value={settings.rebate} />
          <ShareField label="Rebate Share %" value={rebateShare} onChangeText={setRebateShare} />
        </Columns>
        <Columns>
          <Column label="Markup Take" value={settings.markup_commission} />
          <ShareField label="Markup Take %" value={markupTake} onChangeText={setMarkupTake} />
        </Columns>
      </Panel>
    </RebateForm>
  );
};
