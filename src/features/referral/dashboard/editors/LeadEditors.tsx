import { useState } from 'react';
import type { Id } from '@/model/api';
import type { ReferralLead } from '@/model/partners';
import { dateText } from '@/pure/dates';
import { isDone } from '@/pure/replies';
import {
  EditMarkupMyLeadDetail as editMarkup,
  EditShareMyLeadDetail as editShares,
} from '@/services/api/partners';
import { useParams } from '@/services/navigation';
import { DropDown } from '@/ui/fields/DropDown';
import { Label } from '@/ui/Label';
import { Pill } from '@/ui/Pill';
import { NothingChosen } from '@/ui/states/NothingChosen';
import { Column, Columns, Panel } from '../parts/Panel';
import { RebateForm, ShareField } from './RebateForm';

const MARKUPS = [
  { label: 'No Markup', value: '0' },
  { label: 'Markup 5', value: '5' },
  { label: 'Markup 10', value: '10' },
];

/** Sets a lead's markup. */
export const MyLeadDetail = () => {
  const { detail } = useParams<'MyLeadDetail'>();
  return detail ? <Editor lead={detail} /> : <NothingChosen />;
};

/** Sets a lead's markup and the partner's takes. */
export const MyLeadShareDetail = () => {
  const { detail, rebate } = useParams<'MyLeadShareDetail'>();
  return detail ? <Editor hasTakes lead={detail} rebate={rebate?.sisa_rebate} /> : <NothingChosen />;
};

const Editor = ({ lead, hasTakes, rebate }: { lead: ReferralLead; hasTakes?: boolean; rebate?: Id }) => {
  const [chosen, setChosen] = useState<Id | null>(null);
  const [rebateTake, setRebateTake] = useState(String(lead.minimum_commission_percentage_take || 0));
  const [markupTake, setMarkupTake] = useState(String(lead.recom_commission_percentage_take || 0));
  const markup = chosen ?? lead.markup_commission;

  const send = async () => {
    const fields = { referral_id: lead.referral_id, client_id: lead.client_id, markup_commission: markup };
    const takes = {
      minimum_commission_percentage_take: rebateTake,
      recom_commission_percentage_take: markupTake,
    };
    const markupRequest = editMarkup({ ...fields, contact_id: lead.id });
    if (!hasTakes) return markupRequest;
    const [first, second] = await Promise.all([
      markupRequest,
      editShares({ ...fields, ...takes, contact_id: lead.id }),
    ]);
    return isDone(first) ? second : first;
  };

  return (
    <RebateForm send={send}>
      <Panel
        title={lead.first_name}
        subtitle={lead.email}
        aside={<Pill label={lead.lead_status_name} color="metagroup" textColor="darkWhite" />}
      >
        <Columns>
          <Column label="Register Date" value={dateText(lead.created_date)} />
          <Column label="Markup Value" value={lead.markup_commission} />
        </Columns>
      </Panel>
      <Panel>
        {hasTakes && (
          <Columns>
            <Column label="Rebate" value={rebate} />
            <ShareField label="Rebate Take %" value={rebateTake} onChangeText={setRebateTake} />
          </Columns>
        )}
        <Columns>
          <Column label="Default Markup">
            <Columns>
              <Label medium color="dark1">
                {markup ?? '-'}
              </Label>
              <DropDown
                type="defaultMarkup"
                titleBottomSheet="Default Markup"
                items={MARKUPS}
                value={chosen}
                onValueChange={setChosen}
              />
            </Columns>
          </Column>
          {hasTakes && <ShareField label="Markup Take %" value={markupTake} onChangeText={setMarkupTake} />}
        </Columns>
      </Panel>
    </RebateForm>
  );
};
