import type { BankRequestHistoryEntry } from '@/model/funds';
import { getListHistoryBank } from '@/services/api/funds';
import { useLoad, useReloadOnMessage } from '@/services/hooks';
import { backTo, navigate, useParams } from '@/services/navigation';
import { Page } from '@/ui/page/Page';
import { LoadFailed } from '@/ui/states/LoadFailed';
import { NoResultContent } from '@/ui/states/NoResultContent';
import type { ThemeColor } from '@/ui/theme';
import { useBackPress } from '@/ui/page/useBackPress';
import { useHeader } from '@/ui/page/useHeader';
import { HistoryCard, HistorySkeleton } from '../shared/HistoryCard';
import { WindowAlert } from './WindowAlert';

const STATUSES: Record<string, { label: string; color: ThemeColor }> = {
  Approved: { label: 'Diterima', color: 'blue3' },
  Waiting: { label: 'Menunggu', color: 'inComplete' },
  Process: { label: 'Diproses', color: 'inProgress' },
  Rejected: { label: 'Ditolak', color: 'rejected' },
};

const backToDeposit = () => backTo('CreateDepositManual');

/** The requests for new bank accounts, and how their review stands. */
const RiwayatBank = () => {
  const isForDeposit = useParams<'RiwayatBank'>().origin === 'manualDeposit';
  useHeader({ backFunction: isForDeposit ? backToDeposit : undefined });
  useBackPress(isForDeposit, backToDeposit);
  const { data, state, reload } = useLoad(() => getListHistoryBank(), undefined, { perAccount: false });
  useReloadOnMessage({ reload });

  if (data?.length === 0) return <EmptyBankHistory />;
  return (
    <Page>
      <WindowAlert />
      {data?.map((entry, index) => (
        <RequestCard key={index} {...entry} />
      ))}
      {!data && (state === 'loading' ? <HistorySkeleton /> : <LoadFailed onRetry={() => reload()} />)}
    </Page>
  );
};

export default RiwayatBank;

const RequestCard = ({ status_name, ...entry }: BankRequestHistoryEntry) => (
  <HistoryCard
    date={entry.created_date}
    rows={[
      [
        { label: 'Tipe Rekening', value: entry.bank_account_type_name },
        { label: 'Nama Bank', value: entry.bank_name },
      ],
      [
        { label: 'No. Rekening', value: entry.bank_account_no },
        { label: 'Nama Pemilik Rekening', value: entry.bank_account_name },
      ],
    ]}
    status={STATUSES[status_name] ?? { label: status_name, color: 'inProgress' }}
  />
);

const EmptyBankHistory = () => (
  <Page>
    <NoResultContent
      image="bankAccount"
      title="Belum Ada Penambahan Rekening"
      subTitle="Tambahkan rekening bank milik Anda agar dapat melakukan penarikan dana."
      pageButton={{ label: 'Tambah Rekening', onPress: () => navigate('manageBankAccount') }}
      alone
    />
  </Page>
);
