import { amountText } from '@/features/funds/shared/amount';
import { HistoryCard, HistorySkeleton } from '@/features/funds/shared/HistoryCard';
import type { DepositHistoryItem } from '@/model/deposit';
import { accountText } from '@/pure/texts';
import { getDepositDataHistory } from '@/services/api/deposit';
import { usePagedList, useReloadOnMessage } from '@/services/hooks';
import { navigate } from '@/services/navigation';
import { TextButton } from '@/ui/buttons/TextButton';
import { PagedList } from '@/ui/lists/PagedList';
import { NoResultContent } from '@/ui/states/NoResultContent';
import { depositStatus } from './status';

const openForm = () => navigate('DepositForm');

/** The client's deposit requests: a tab of the deposit screen, and a page of its own. */
export default function DepositHistory({ onDeposit = openForm }: { onDeposit?: () => void }) {
  const list = usePagedList(getDepositDataHistory, {}, { omitFirstPage: true });
  useReloadOnMessage(list);
  return (
    <PagedList
      list={list}
      renderItem={({ item }) => <DepositCard deposit={item} />}
      skeleton={<HistorySkeleton />}
      empty={
        <NoResultContent
          alone
          image="noDeposits"
          title={'Belum Ada Riwayat \n Penambahan Dana'}
          subTitle="Untuk mulai trading menggunakan Akun Live Anda, silakan deposit dengan cara klik tombol di bawah."
          pageButton={{ label: 'Deposit Sekarang', onPress: onDeposit }}
        />
      }
    />
  );
}

const DepositCard = ({ deposit }: { deposit: DepositHistoryItem }) => {
  const openDetail = () =>
    navigate('manualDeposit', { idTransaction: deposit.deposit_request_id, isPreviousPageManual: false });
  return (
    <HistoryCard
      date={deposit.date}
      link={
        deposit.created_via === 'Manual' && (
          <TextButton label="Lihat Detail" testID="btn_RiwayatDeposit" onPress={openDetail} />
        )
      }
      rows={[
        [
          {
            label: 'No. Akun',
            value: accountText([deposit.account], deposit.account_curr_code),
            testID: 'account_no',
          },
          { label: 'Jenis Akun', value: deposit.transaction_type_name, testID: 'account_type' },
        ],
        [
          { label: 'Metode', value: deposit.created_via, testID: 'method_type' },
          {
            label: 'Jumlah',
            value: amountText(deposit.currency, deposit.amount),
            isAmount: true,
            testID: 'amount_value',
          },
        ],
      ]}
      status={{ ...depositStatus(deposit), testID: 'status' }}
    />
  );
};
