import type { WithdrawalHistoryItem } from '@/model/funds';
import { joinTexts } from '@/pure/texts';
import { cancelWithdrawal, getWithDrawDataHistory } from '@/services/api/funds';
import { useDidUpdateEffect, usePagedList, useReloadOnMessage, useSubmit } from '@/services/hooks';
import { VariantButton } from '@/ui/buttons/VariantButton';
import { PagedList } from '@/ui/lists/PagedList';
import { NoResultContent } from '@/ui/states/NoResultContent';
import { createUseStyles } from '@/ui/styles';
import type { ThemeColor } from '@/ui/theme';
import { amountText } from '../shared/amount';
import { HistoryCard, HistorySkeleton } from '../shared/HistoryCard';
import { HISTORY_TAB } from '../shared/MoneyTabs';

const STATUS_COLORS: Record<string, ThemeColor> = {
  Approved: 'inComplete',
  Menunggu: 'inComplete',
  Pending: 'inComplete',
  AutoCredit: 'inComplete',
  'Deposit Now': 'depositNow',
  Suspended: 'suspended',
  Inactive: 'inactive',
  'Dana Terkirim': 'greenDemo',
  Gagal: 'suspended',
};

/** The withdrawals so far, read again whenever their tab is shown. */
export const WithDrawHistory = ({ controlIndex }: { controlIndex: number }) => {
  const list = usePagedList(getWithDrawDataHistory, {}, { omitFirstPage: true });
  useReloadOnMessage(list);
  useDidUpdateEffect(() => {
    if (controlIndex === HISTORY_TAB) list.reload();
  }, [controlIndex]);

  const [cancelWithDraw] = useSubmit(cancelWithdrawal, {
    perItem: true,
    loader: true,
    screen: 'WithDraw',
    successText: 'Penarikan dana berhasil dibatalkan.',
    // Without a reply, the reloaded list shows whether it was cancelled.
    onSettled: ({ end }) => (end === 'done' || end === 'unknown') && list.reload(),
  });

  return (
    <PagedList
      list={list}
      renderItem={({ item }) => (
        <WithdrawalCard item={item} onCancel={() => cancelWithDraw({ request_id: item.id })} />
      )}
      skeleton={<HistorySkeleton rows={4} />}
      empty={
        <NoResultContent
          image="noOrderHistory"
          title={'Belum Ada Riwayat\nPenarikan Dana'}
          subTitle="Anda belum melakukan penarikan dana ke rekening bank."
          alone
        />
      }
    />
  );
};

const WithdrawalCard = ({ item, onCancel }: { item: WithdrawalHistoryItem; onCancel: () => void }) => {
  const styles = useStyles();
  return (
    <HistoryCard
      date={item.created_date}
      rows={[
        [
          { label: 'No. Akun', value: item.account, testID: 'wd_accountNo' },
          { label: 'Tipe Akun', value: item.transaction_type_name, testID: 'wd_accountType' },
        ],
        [
          { label: 'No. Request', value: item.request_no, testID: 'wd_requestNo' },
          {
            label: 'Jumlah',
            value: amountText(item.curr_code, item.amount),
            isAmount: true,
            testID: 'amount_value',
          },
        ],
        [
          {
            label: 'Rekening',
            value: joinTexts(' ', item.to_bank_name, item.to_bank_account_no),
            testID: 'wd_noRekening',
          },
        ],
      ]}
      status={{
        label: item.status_label,
        color: STATUS_COLORS[item.status_label] ?? 'rejected',
        testID: 'wd_status',
      }}
      footer={
        item.is_allow_reject && (
          <VariantButton noGradient label="Batalkan" rootStyle={styles.cancel} onPress={onCancel} />
        )
      }
    />
  );
};

const useStyles = createUseStyles(({ wp }) => ({
  cancel: { height: wp(44) },
}));
