import type { OverbookHistoryEntry } from '@/model/funds';
import { accountText } from '@/pure/texts';
import { getOverBookDataHistory } from '@/services/api/funds';
import { useDidUpdateEffect, useLoad, useReloadOnMessage } from '@/services/hooks';
import { asOnePage } from '@/services/hooks/asOnePage';
import { PagedList } from '@/ui/lists/PagedList';
import { NoResultContent } from '@/ui/states/NoResultContent';
import type { ThemeColor } from '@/ui/theme';
import { amountText } from '../shared/amount';
import { HistoryCard, HistorySkeleton } from '../shared/HistoryCard';
import { HISTORY_TAB } from '../shared/MoneyTabs';

const STATUS_COLORS: Record<string, ThemeColor> = {
  Approved: 'blue3',
  'Deposit Now': 'depositNow',
  Waiting: 'inComplete',
  Pending: 'inProgress',
  Suspended: 'suspended',
  Inactive: 'inactive',
  'Dana Terkirim': 'blue3',
};

/** The overbooks so far, all in one reply, read again whenever their tab is shown. */
export const OverBookHistory = ({ controlIndex }: { controlIndex: number }) => {
  const list = asOnePage(useLoad(() => getOverBookDataHistory(), undefined, { perAccount: false }));
  useReloadOnMessage(list);
  useDidUpdateEffect(() => {
    if (controlIndex === HISTORY_TAB) list.reload();
  }, [controlIndex]);

  return (
    <PagedList
      list={list}
      renderItem={({ item }) => <OverbookCard {...item} />}
      skeleton={<HistorySkeleton rows={4} />}
      empty={
        <NoResultContent
          image="noOrderHistory"
          title={'Belum Ada Riwayat\nOverbook'}
          subTitle={'Anda belum memindahkan dana\nke akun lain.'}
          alone
        />
      }
    />
  );
};

const OverbookCard = ({ currency_code, status_name, ...entry }: OverbookHistoryEntry) => (
  <HistoryCard
    date={entry.created_date}
    rows={[
      [
        { label: 'No. Request', value: entry.request_no },
        {
          label: 'Jumlah',
          value: amountText(currency_code, entry.amount, currency_code ?? ''),
          isAmount: true,
        },
      ],
      accountRow('Dari Akun', entry.from_account),
      accountRow('Ke Akun', entry.to_account),
    ]}
    status={{ label: status_name, color: STATUS_COLORS[status_name] ?? 'rejected' }}
  />
);

const accountRow = (label: string, side: OverbookHistoryEntry['from_account']) => {
  // The server writes "-" for an account without a type.
  const type = side?.transaction_type_name === '-' ? undefined : side?.transaction_type_name;
  return [
    { label, value: side?.account },
    { label: 'Jenis Akun', value: type && accountText([type], side?.currency_code) },
  ];
};
