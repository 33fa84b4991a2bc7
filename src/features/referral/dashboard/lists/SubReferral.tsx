import type { SubReferralMember } from '@/model/partners';
import { dateText } from '@/pure/dates';
import { formatEmail } from '@/pure/masks';
import { getSubreferralData } from '@/services/api/partners';
import { usePagedList } from '@/services/hooks';
import { navigate } from '@/services/navigation';
import { DesclaimerReferralData } from '../parts/DataNotice';
import { Column, Columns, Panel } from '../parts/Panel';
import { CardMenu, offer } from './cardParts';
import { PartnerDefaults, usePartnerRecord } from './PartnerDefaults';
import { ReferralList } from './ReferralList';

/** The partners whom a gold partner has recruited. */
export const SubReferral = () => {
  const list = usePagedList(getSubreferralData, {}, { omitFirstPage: true });
  const partner = usePartnerRecord(list);
  return (
    <ReferralList
      list={list}
      header={
        <>
          <DesclaimerReferralData />
          <PartnerDefaults {...partner} />
        </>
      }
      empty={{
        title: 'Belum memiliki Sub Referral',
        desc: 'Saat ini Anda belum memiliki Sub Referral yang aktif.',
      }}
      renderRow={(item) => <SubReferralCard item={item} />}
    />
  );
};

const SubReferralCard = ({ item }: { item: SubReferralMember }) => {
  const { id, first_name: name } = item;
  const edit = () => navigate('AturMarkup', { name, id, type: 'subreferral' });
  return (
    <Panel
      title={name}
      aside={
        !!item.is_show_setting_referral && (
          <CardMenu name={name} testID="setting_markup" onPress={() => offer('Atur Markup', edit)} />
        )
      }
    >
      <Columns>
        <Column label="Aktif Sejak" value={dateText(item.actived_date, 'MMM D, YYYY')} />
        <Column label="Nama Sales" value={item.sales_first_name} />
      </Columns>
      <Columns>
        <Column label="Total Akun" value={item.total_lifetime_account} />
        <Column label="Total Qty" value={item.total_lifetime_lot} />
      </Columns>
      <Columns>
        <Column label="Email" value={formatEmail(item.email)} />
      </Columns>
    </Panel>
  );
};
