import type { ReferralLead } from '@/model/partners';
import { dateText } from '@/pure/dates';
import { formatEmail } from '@/pure/masks';
import { getLeadsData } from '@/services/api/partners';
import { usePagedList } from '@/services/hooks';
import { navigate } from '@/services/navigation';
import { Pill } from '@/ui/Pill';
import type { ThemeColor } from '@/ui/theme';
import { DesclaimerReferralData } from '../parts/DataNotice';
import { Column, Columns, Panel } from '../parts/Panel';
import { isGoldTier } from '../parts/tier';
import { CardMenu, offer, StatusColumn } from './cardParts';
import { SortField, type SortProps } from './controls';
import { PartnerDefaults, usePartnerRecord } from './PartnerDefaults';
import { ReferralList, useSearchBox } from './ReferralList';

const ORDERS = [
  { label: 'Tanggal Registrasi', value: 'created_date' },
  { label: 'Nama Depan', value: 'first_name' },
  { label: 'Email', value: 'email' },
];

const STATUS_COLORS: Record<string, ThemeColor> = {
  Active: 'blue3',
  'Belum Lengkap': 'inComplete',
  'Belum Deposit': 'depositNow',
  Ditolak: 'rejected',
  'Tidak Aktif': 'inactive',
};

/** Everyone who registered through the partner's link. */
export const MyLeads = (sort: SortProps) => {
  const search = useSearchBox('search_lead');
  const query = { order: sort.order, search_query: search.query };
  const list = usePagedList(getLeadsData, query, { omitFirstPage: true });
  const partner = usePartnerRecord({
    reload: () => {
      search.setText('');
      list.reload();
    },
  });
  const isGold = isGoldTier(partner.record);
  return (
    <ReferralList
      list={list}
      search={search}
      notice={<DesclaimerReferralData />}
      header={<PartnerDefaults {...partner} />}
      sort={<SortField {...sort} options={ORDERS} />}
      empty={{ title: 'Belum memiliki Leads', desc: 'Saat ini Anda belum memiliki Leads yang aktif.' }}
      renderRow={(item) => <LeadCard item={item} showsPhone={isGold} />}
    />
  );
};

const LeadCard = ({ item, showsPhone }: { item: ReferralLead; showsPhone: boolean }) => {
  const { id, first_name: name } = item;
  const edit = () => navigate('AturMarkup', { name, id, type: 'leads' });
  const contact = [formatEmail(item.email), showsPhone && item.mobile_phone].filter(Boolean).join('\n');
  return (
    <Panel
      title={name}
      aside={
        <>
          {item.lifecycle_name === 'Client' ? (
            <Pill label="Live" color="yellowLive" textColor="liveLabel" />
          ) : (
            <Pill label="Demo" color="mainColor" />
          )}
          {!!item.is_show_setting_lead && (
            <CardMenu name={name} testID="setting_markup" onPress={() => offer('Atur Markup', edit)} />
          )}
        </>
      }
    >
      <Columns>
        <Column label="Tanggal Registrasi" value={dateText(item.created_date)} />
        <Column label="Markup" value={item.markup_commission} />
      </Columns>
      <Columns>
        <StatusColumn label={item.lead_status_name} color={STATUS_COLORS[item.lead_status_name]} />
      </Columns>
      <Columns>
        <Column label={showsPhone ? 'Email / No. Handphone' : 'Email'} value={contact} />
      </Columns>
    </Panel>
  );
};
