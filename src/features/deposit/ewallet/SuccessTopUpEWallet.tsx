import type { ReactNode } from 'react';
import { View } from 'react-native';
import { toDisplay } from '@/pure/money';
import { EwalletChargePaymentResult } from '@/services/api/deposit';
import { useLoad } from '@/services/hooks';
import { navigate, useParams } from '@/services/navigation';
import { Button } from '@/ui/buttons/Button';
import { VariantButton } from '@/ui/buttons/VariantButton';
import { Card } from '@/ui/Card';
import { Illustration, type IllustrationName } from '@/ui/illustrations';
import { Label } from '@/ui/Label';
import { LiveLabel } from '@/ui/LiveLabel';
import { Page } from '@/ui/page/Page';
import { BaseLoader } from '@/ui/states/BaseLoader';
import { createUseStyles } from '@/ui/styles';
import { useBackPress } from '@/ui/page/useBackPress';
import { DetailRow } from '../parts';
import { showHistory } from '../showHistory';
import { usePageView } from '../usePageView';

/** How an e-wallet deposit ended. Its buttons are the only way out. */
export default function SuccessTopUpEWallet() {
  const styles = useStyles();
  const { isSuccess, referenceId, bankName } = useParams<'SuccessTopUpEWallet'>();
  const hasFailed = isSuccess === '0';
  usePageView(`Deposit Create E-Wallet ${hasFailed ? 'Failed' : 'Success'}`, { 'E-Wallet Type': bankName });
  const result = useLoad(
    EwalletChargePaymentResult,
    referenceId ? { is_success: isSuccess, reference_no: referenceId } : null,
  );
  useBackPress(true, () => {});

  if (result.state === 'loading')
    return (
      <Page dark>
        <BaseLoader />
      </Page>
    );
  if (hasFailed)
    return (
      <Result
        image="failure"
        title={'Maaf deposit Anda\nbelum berhasil'}
        text={'Jangan khawatir, silakan ulangi proses\ndeposit melalui tombol di bawah.'}
      >
        <Button label="Deposit Ulang" testID="btn_Selesai" onPress={() => navigate('EWallet')} />
      </Result>
    );
  const payment = result.data?.items?.[0];
  if (!payment)
    return (
      <Result
        image="inReview"
        title="Status deposit belum dapat dimuat"
        text="Mohon cek ulang ke halaman Riwayat untuk memastikan status Deposit Anda."
      >
        <Button label="Lihat Riwayat" onPress={showHistory} />
        <VariantButton noGradient label="Coba Lagi" onPress={result.reload} />
      </Result>
    );
  return (
    <Result
      image="success"
      title="Deposit Anda Berhasil"
      text={'Nominal deposit sudah berhasil masuk\nke akun Anda.'}
    >
      <Card style={styles.amount}>
        <DetailRow title="Nominal Deposit" isFirst>
          <Label tight bold size={14} color="greenDemo">
            {toDisplay(payment.amount, 'IDR ')}
          </Label>
        </DetailRow>
      </Card>
      <Button label="Selesai" testID="btn_Selesai" onPress={showHistory} />
    </Result>
  );
}

interface ResultProps {
  image: IllustrationName;
  title: string;
  text: string;
  children: ReactNode;
}

const Result = ({ image, title, text, children }: ResultProps) => {
  const styles = useStyles();
  return (
    <Page dark>
      <View style={styles.result}>
        <Illustration name={image} />
        <LiveLabel role="heading" bold center size={18} color="white">
          {title}
        </LiveLabel>
        <Label center size={13} color="white" style={styles.text}>
          {text}
        </Label>
        {children}
      </View>
    </Page>
  );
};

const useStyles = createUseStyles(({ wp }) => ({
  result: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: wp(12), paddingTop: wp(48) },
  text: { marginBottom: wp(12) },
  amount: { marginBottom: wp(12), paddingHorizontal: wp(14), paddingVertical: wp(4) },
}));
