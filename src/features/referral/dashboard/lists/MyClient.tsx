import type { ReferralClient } from '@/model/partners';
import { objToArray } from '@/pure/collections';
import { timeText } from '@/pure/dates';
import { attributeClient, getMyClientData, setClientDetail } from '@/services/api/partners';
import { sendEmailAgreementReferral } from '@/services/api/referral';
import { usePagedList, useSubmit } from '@/services/hooks';
import { navigate } from '@/services/navigation';
import { submitRequest } from '@/services/request/submit';
import { openMenuDialog, showToast } from '@/store/overlays';
import type { ThemeColor } from '@/ui/theme';
import { DesclaimerReferralData } from '../parts/DataNotice';
import { Column, Columns, Panel } from '../parts/Panel';
import { useRefresh } from '../parts/refresh';
import { CardMenu, offer, StatusColumn } from './cardParts';
import { SortField, type SortProps } from './controls';
import { ReferralList, useSearchBox } from './ReferralList';

const ORDERS = [
  { label: 'Tanggal Registrasi', value: 'created_date' },
  { label: 'Transaksi Terakhir', value: 'last_trade' },
  { label: 'Total Qty', value: 'total_lot' },
];

const STATUS_COLORS: Record<string, ThemeColor> = {
  active: 'blue3',
  incomplete: 'inComplete',
  deposit_now: 'depositNow',
  rejected: 'rejected',
  inactive: 'inactive',
  suspended: 'inactive',
  process: 'inProgress',
};

const toastRefusal = (text: string) => showToast(text, 'error');

/** The live accounts of the partner's clients. */
export const MyClient = (sort: SortProps) => {
  const search = useSearchBox('search_client');
  const query = { order: sort.order, search_query: search.query };
  const list = usePagedList(getMyClientData, query, { omitFirstPage: true });
  useRefresh(list.reload);

  const [askConsent] = useSubmit(sendEmailAgreementReferral, {
    perItem: true,
    successText: 'Notifikasi permintaan tampilkan Data Pribadi Nasabah telah dikirim.',
    onRefused: toastRefusal,
  });

  const saveMarkup = (live_id: ReferralClient['id'], commission_markup: string) =>
    submitRequest(() => setClientDetail({ live_id, commission_markup }), {
      loader: true,
      successText: 'Berhasil Update Default Markup',
      onDone: list.reload,
      onUnknown: list.reload,
      onRefused: toastRefusal,
    });

  const chooseMarkup = (live_id: ReferralClient['id']) =>
    submitRequest(() => attributeClient({ live_id }), {
      loader: true,
      onDone: ({ data }) =>
        openMenuDialog({
          titleMenu: 'Default Markup',
          items: objToArray(data?.markup_commission_list ?? {}).map(({ label, value }) => ({
            label,
            handlePress: () => void saveMarkup(live_id, value),
          })),
        }),
    });

  const actionOf = (client: ReferralClient): Action | undefined => {
    const { id, account } = client;
    if (client.is_show_setting_markup)
      return { testID: 'setting_markup', onPress: () => void chooseMarkup(id) };
    if (client.status_label?.code !== 'active') return undefined;
    if (client.is_show_trade_history && client.is_agree_agreement)
      return {
        testID: 'data_transaction',
        onPress: () => offer('Lihat Data Transaksi', () => navigate('dataTransactionReferral', { account })),
      };
    return {
      testID: 'send_notif',
      onPress: () => offer('Ajukan Persetujuan Data Pribadi ke Klien', () => void askConsent({ account })),
    };
  };

  return (
    <ReferralList
      list={list}
      search={search}
      notice={<DesclaimerReferralData />}
      sort={<SortField {...sort} options={ORDERS} />}
      empty={{ title: 'Belum memiliki klien', desc: 'Saat ini Anda belum memiliki klien yang aktif.' }}
      renderRow={(item) => <ClientCard item={item} action={actionOf(item)} />}
    />
  );
};

type Action = { testID: string; onPress: () => void };

const ClientCard = ({ item, action }: { item: ReferralClient; action?: Action }) => (
  <Panel
    title={item.client_first_name}
    aside={action && <CardMenu {...action} name={item.client_first_name} />}
  >
    <Columns>
      <Column label="No. Akun" value={item.account} />
      <Column label="Jenis Akun" value={item.transaction_type_name} />
    </Columns>
    <Columns>
      <Column label="Markup" value={item.commission_markup || '-'} />
      <Column label="Qty" value={item.total_lot} />
    </Columns>
    <Columns>
      <Column label="Tanggal Registrasi" value={timeText(item.created_date)} />
    </Columns>
    <Columns>
      <Column label="Transaksi Terakhir" value={timeText(item.last_trade)} />
    </Columns>
    <Columns>
      <StatusColumn label={item.status_label?.label} color={STATUS_COLORS[item.status_label?.code]} />
    </Columns>
  </Panel>
);
