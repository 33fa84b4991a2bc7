import { useState } from 'react';
import { View } from 'react-native';
import { PendingPage } from '@/features/funds/shared/Pending';
import type { Id, UploadFile } from '@/model/api';
import type { DepositRequestDetail } from '@/model/deposit';
import { amountWithCommas } from '@/pure/money';
import { getDetailDeposit } from '@/services/api/deposit';
import { useInFront, useLoad, useSubmit, useTimeout } from '@/services/hooks';
import { useParams } from '@/services/navigation';
import { copyWithToast } from '@/services/outside';
import { showToast } from '@/store/overlays';
import { Button } from '@/ui/buttons/Button';
import { VariantButton } from '@/ui/buttons/VariantButton';
import { Card } from '@/ui/Card';
import { Icon } from '@/ui/Icon';
import { Label } from '@/ui/Label';
import { Page } from '@/ui/page/Page';
import { Pill } from '@/ui/Pill';
import { createUseStyles } from '@/ui/styles';
import { theme } from '@/ui/theme';
import { useBackPress } from '@/ui/page/useBackPress';
import { useHeader } from '@/ui/page/useHeader';
import { DetailDeposit } from '../DetailDeposit';
import { DetailRow, Heading, PaymentNumber } from '../parts';
import { refreshHistory, showHistory } from '../showHistory';
import { depositStatus } from '../status';
import { useGuide } from '../useGuide';
import { usePageView } from '../usePageView';
import { DepositConfirmationBottomSheet } from './DepositConfirmationBottomSheet';
import { TransferProof } from './TransferProof';
import { uploadProof } from './uploadProof';

const LEAVE_DELAY_MS = 500;

/** One manual deposit: where to transfer to, and the proof of the transfer. */
export default function DepositManual() {
  const { idTransaction, isPreviousPageManual = false } = useParams<'manualDeposit'>();
  // A link can bring another request to the open page, which mustn't inherit this one's photo.
  return <Request key={idTransaction} id={idTransaction} isNew={isPreviousPageManual} />;
}

const Request = ({ id, isNew }: { id?: Id; isNew: boolean }) => {
  const styles = useStyles();
  usePageView('Deposit Create Manual View Detail');
  const detail = useLoad(getDetailDeposit, id ? { id } : null, { perAccount: false });
  const deposit = detail.data;
  const guides = useGuide().data?.manual_transfer?.guide ?? [];
  const [photo, setPhoto] = useState<UploadFile>();
  const [isFinished, setFinished] = useState(false);
  const [hasUploadFailed, setUploadFailed] = useState(false);

  const finish = () => {
    if (isNew) showToast('Permintaan deposit berhasil');
    else if (photo) showToast('Berhasil menyimpan data');
    refreshHistory();
    setFinished(true);
  };
  const [upload, isUploading] = useSubmit(uploadProof, {
    onSettled: ({ end }) => (end === 'done' ? finish() : setUploadFailed(true)),
  });
  const submit = () => {
    if (!photo || !id) return finish();
    // Offline there is no outcome, and the page has to be unblocked then too.
    void upload(id, photo, setPhoto).then((outcome) => outcome ?? setUploadFailed(true));
  };

  const isInFront = useInFront();
  const isLeaving = isInFront && (isFinished || (!deposit && detail.state !== 'loading'));
  useTimeout(showHistory, isLeaving ? LEAVE_DELAY_MS : null);

  // A new request never leads back to its form. After a failed upload, back leads to the history.
  useHeader({
    backShow: !isNew || hasUploadFailed,
    backFunction: isNew ? showHistory : undefined,
  });
  useBackPress(isNew, () => (hasUploadFailed || !deposit) && showHistory());

  if (!deposit) return <PendingPage load={{ ...detail, state: 'loading' }} blocks={[300, 20, 50, 50, 50]} />;
  const guide = guides.find(({ bank_name }) => bank_name === deposit.from_bank_name) ?? guides.at(-1);
  return (
    <>
      <Page bar={<Button label="Selesai" isSubmitting={isUploading || isFinished} onPress={submit} />}>
        <Card style={styles.card}>
          <Transfer deposit={deposit} />
          <TransferProof deposit={deposit} photo={photo} onPick={setPhoto} />
        </Card>
        <Heading>Cara Pembayaran</Heading>
        <DetailDeposit item={guide?.instructions} />
      </Page>
      {deposit.status_label === 'Menunggu' && <DepositConfirmationBottomSheet />}
    </>
  );
};

const renderCopyIcon = () => <Icon name="copy" size={12} color={theme.mainColor} />;

const Transfer = ({ deposit }: { deposit: DepositRequestDetail }) => {
  const styles = useStyles();
  const number = deposit.bank_account_account_no;
  return (
    <>
      <PaymentNumber
        label="Nomor Rekening Tujuan Transfer"
        number={number}
        testID="value_accountDestination"
        onCopy={() => copyWithToast(number?.replaceAll('.', ''), 'Nomor Rekening berhasil disalin')}
      />
      <DetailRow title="Total Transfer" testID="value_Total Transfer" isFirst>
        <Label bold size={14} color="dark1">
          {deposit.currency} {amountWithCommas(deposit.amount)}
        </Label>
      </DetailRow>
      <DetailRow title="Bank Tujuan" testID="Value_Bank Tujuan">
        {deposit.bank_account_name}
      </DetailRow>
      <DetailRow title="Atas Nama" testID="Value_Atas nama">
        {deposit.bank_account_account_name}
      </DetailRow>
      <DetailRow title="Status" testID="Value_Status">
        <Pill label={deposit.status_label} color={depositStatus(deposit).color} />
      </DetailRow>
      <DetailRow title="Berita" testID="Value_Berita">
        <Label size={11} color="textGrey" style={styles.account}>
          No. Akun QIVA:{' '}
          <Label bold color="dark1">
            {deposit.account}
          </Label>
        </Label>
        <VariantButton
          noGradient
          label="Salin"
          testID="btn_copy_account"
          hitSlop={8}
          rootStyle={styles.copy}
          labelStyle={styles.copyLabel}
          prepend={renderCopyIcon}
          onPress={() => copyWithToast(String(deposit.account ?? ''), 'Nomor akun berhasil disalin')}
        />
      </DetailRow>
      <View style={styles.hint}>
        <Label center size={10} color="blue3">
          {'Isi berita transfer dengan nomor akun QIVA\nAnda untuk mempercepat proses verifikasi.'}
        </Label>
      </View>
    </>
  );
};

const useStyles = createUseStyles(({ nz, wp }) => ({
  card: { marginTop: wp(16), padding: wp(14) },
  account: { flexShrink: 1, textAlign: 'right' },
  copy: { width: 'auto', minWidth: wp(68), height: wp(28) },
  copyLabel: { fontSize: nz(11) },
  hint: { paddingVertical: wp(8), borderRadius: wp(8), backgroundColor: theme.blue2 },
}));
