import { useState } from 'react';
import { View } from 'react-native';
import { divideAmount } from '@/features/funds/shared/amount';
import { AmountField, ConversionEstimate } from '@/features/funds/shared/AmountField';
import { PendingPage } from '@/features/funds/shared/Pending';
import type { EwalletBank, EwalletChargeInfo, EwalletChargeResult } from '@/model/ewallet';
import { amountWithCommas, toDisplay } from '@/pure/money';
import { trackMixpanelPage } from '@/services/analytics';
import {
  EwalletChargeAttributes,
  EwalletChargePaymentCancelNotification,
  EWalletChargeSubmit,
} from '@/services/api/deposit';
import { useLoad, useSubmit } from '@/services/hooks';
import { isInFront, usePage } from '@/services/hooks/front';
import { closeBeneath, navigate, pop, useParams } from '@/services/navigation';
import { settle } from '@/services/request/settle';
import { openNetworkAlert, showToast } from '@/store/overlays';
import { SubmitButton } from '@/ui/buttons/SubmitButton';
import { Card } from '@/ui/Card';
import { Html } from '@/ui/html/Html';
import { SvgImage } from '@/ui/images/SvgImage';
import { Label } from '@/ui/Label';
import { Page } from '@/ui/page/Page';
import { createUseStyles } from '@/ui/styles';
import { theme } from '@/ui/theme';
import { useBackPress } from '@/ui/page/useBackPress';
import { useHeader } from '@/ui/page/useHeader';
import { useNoticeStyles } from '../htmlStyles';
import { DetailRow } from '../parts';
import { refreshHistory, showHistory } from '../showHistory';
import { usePageView } from '../usePageView';
import { chargeFigures } from './charge';
import { EWalletUnlinkBottomSheet } from './EWalletUnlinkBottomSheet';

const PAGE = 'Deposit Create E-Wallet Detail';
const MONTHLY_LIMIT = 'Nominal deposit melebihi limit bulanan';

const showRefusal = (text: string) => {
  const name = text.includes(MONTHLY_LIMIT) ? MONTHLY_LIMIT : text;
  trackMixpanelPage(PAGE, { 'Error Type': 'Snackbar', 'Error Name': name }, 'Error Message');
  showToast(text, 'error');
};

const openNextStep = (
  { reference_no, is_need_authorization, actions }: EwalletChargeResult,
  bankName: string,
) => {
  const authUrl = actions?.mobile_web_checkout_url;
  if (is_need_authorization)
    navigate('eWalletWebview', { authUrl, verifyType: 'deposit', reference_no, bankName });
  else navigate('SuccessTopUpEWallet', { referenceId: reference_no, bankName });
};

/** For a user who has left the form. A charge that still needs their confirmation is cancelled. */
const finishUnseen = ({ reference_no, is_need_authorization }: EwalletChargeResult) => {
  if (!is_need_authorization) {
    closeBeneath(['EWalletTopUp']);
    return showToast('Permintaan deposit berhasil');
  }
  void settle(() => EwalletChargePaymentCancelNotification({ reference_no }));
  showToast('Maaf deposit Anda belum berhasil', 'error');
};

/** A deposit from a linked e-wallet. */
export default function EWalletTopUp() {
  const page = usePage();
  const { eWallet, liveId } = useParams<'EWalletTopUp'>();
  const link = eWallet?.linked_ewallets?.[0];
  const bankName = eWallet?.bank_name === 'Dana' ? 'DANA' : (eWallet?.bank_name ?? '');
  usePageView(PAGE, { 'E-Wallet Type': bankName });

  const ids = link && liveId ? { live_id: liveId, ewallet_bank_id: link.ewallet_bank_id } : null;
  const info = useLoad(EwalletChargeAttributes, ids, { perAccount: false });
  const [charge] = useSubmit(EWalletChargeSubmit, {
    screen: 'ManualDeposit',
    loader: true,
    onRefused: showRefusal,
    onSettled: (outcome) => {
      if (outcome.end !== 'done' && outcome.end !== 'unknown') return;
      const data = outcome.end === 'done' ? outcome.reply.data : undefined;
      if (data?.reference_no && isInFront(page)) return openNextStep(data, bankName);
      if (data?.reference_no) finishUnseen(data);
      else {
        if (outcome.end === 'done') openNetworkAlert({ screen: 'ManualDeposit' });
        // The charge may have gone through: the history tells, and the user can't go back to repeat it.
        if (isInFront(page)) showHistory();
        closeBeneath(['EWalletTopUp']);
      }
      refreshHistory();
    },
  });

  const [isAsking, setAsking] = useState(false);
  const ask = () => setAsking(true);
  // There is nothing to cancel before the form has loaded.
  const isFormShown = !!info.data;
  useHeader({ backFunction: isFormShown ? ask : undefined });
  useBackPress(isFormShown, ask);
  const leave = () => {
    setAsking(false);
    pop();
  };

  return (
    <>
      {info.data && eWallet && link && ids ? (
        <ChargeForm
          wallet={eWallet}
          balance={link.balance}
          info={info.data}
          onSubmit={(amount) => charge({ ...ids, amount })}
        />
      ) : (
        <PendingPage load={info} />
      )}
      <EWalletUnlinkBottomSheet visible={isAsking} closeModal={() => setAsking(false)} onPress={leave} />
    </>
  );
}

interface ChargeFormProps {
  wallet: EwalletBank;
  balance: number;
  info: EwalletChargeInfo;
  onSubmit: (amount: string) => void;
}

const ChargeForm = ({ wallet, balance, info, onSubmit }: ChargeFormProps) => {
  const styles = useStyles();
  const noticeStyles = useNoticeStyles();
  const [amount, setAmount] = useState('');
  const { value, fee, total, error, canSend } = chargeFigures(amount, info, {
    name: wallet.bank_name,
    balance,
  });
  const notice = info.information?.id;
  return (
    <Page
      bar={
        <SubmitButton label="Kirim" testID="btn_submit" isReady={canSend} onPress={() => onSubmit(amount)} />
      }
    >
      <Card style={styles.wallet}>
        <SvgImage fullUri={wallet.bank_image} {...styles.logo} />
        <Label bold size={14} color="dark1" style={styles.name}>
          {wallet.bank_name}
        </Label>
        <Label testID="amount_value" medium color="greenDemo">
          IDR {amountWithCommas(balance)}
        </Label>
      </Card>
      <AmountField
        label="Jumlah Deposit"
        placeholder="Jumlah Deposit"
        testID="input_jumlah_deposit"
        isRequired
        currency="IDR"
        value={amount}
        error={error}
        typeColor={error ? 'red1' : undefined}
        onChangeText={setAmount}
        renderBelow={() => (
          <ConversionEstimate
            label="Estimasi Nilai Konversi Deposit Anda"
            prefix="$"
            amount={divideAmount(amount, info.account_rate)}
          />
        )}
      />
      {notice && (
        <View style={styles.notice}>
          <Label bold size={11} color="red1">
            {notice.title}
          </Label>
          <Html source={notice.description ?? ''} styles={noticeStyles} />
        </View>
      )}
      <Card style={styles.figures}>
        <DetailRow title="Nominal Deposit" isFirst>
          {toDisplay(value, 'IDR ')}
        </DetailRow>
        <DetailRow title="Biaya Deposit">{toDisplay(fee, 'IDR ')}</DetailRow>
        <DetailRow title="Total Pembayaran" isBold>
          <Label tight bold color="greenDemo">
            {toDisplay(total, 'IDR ')}
          </Label>
        </DetailRow>
      </Card>
    </Page>
  );
};

const useStyles = createUseStyles(({ wp }) => ({
  wallet: { flexDirection: 'row', alignItems: 'center', gap: wp(10), marginTop: wp(16), padding: wp(12) },
  logo: { width: wp(32), height: wp(32) },
  name: { flex: 1 },
  notice: {
    gap: wp(4),
    marginTop: wp(12),
    padding: wp(12),
    borderRadius: wp(8),
    backgroundColor: theme.red2,
  },
  figures: { marginTop: wp(12), paddingHorizontal: wp(14) },
}));
