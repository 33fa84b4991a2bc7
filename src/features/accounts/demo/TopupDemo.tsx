import { useState } from 'react';
import { View } from 'react-native';
import type { DemoTopUpAttributes } from '@/model/accountList';
import type { Id } from '@/model/api';
import { getIpAddress } from '@/platform/ipAddress';
import { completeRecords } from '@/pure/collections';
import { numberWithCommas, numberWithSeparator } from '@/pure/numbers';
import { getTopupDemoAttributes, topupDemo } from '@/services/api/accounts';
import { useLoad, useSubmit } from '@/services/hooks';
import { pop, useParams } from '@/services/navigation';
import { sessionScope } from '@/services/session';
import { useAppSelector } from '@/store';
import { alertError } from '@/store/overlays';
import { accountIdSelector } from '@/store/selectors';
import { SubmitButton } from '@/ui/buttons/SubmitButton';
import { useIsSending } from '@/ui/form/sending';
import { Label } from '@/ui/Label';
import { Page } from '@/ui/page/Page';
import { Pressable } from '@/ui/Pressable';
import { LoadFailed } from '@/ui/states/LoadFailed';
import { LoadingPlaceholder, LoadingPlaceholderContainer } from '@/ui/states/LoadingPlaceholder';
import { createUseStyles } from '@/ui/styles';
import { theme } from '@/ui/theme';
import { markListOutdated } from '../outdatedList';

const setBalance = async (account: Id, initial_deposit: number) => {
  const session = sessionScope.current();
  const ip_address = await getIpAddress();
  return session.run(() => topupDemo({ account, initial_deposit, ip_address }));
};

/** Replaces a demo account's balance with one of the amounts on offer. */
const TopupDemo = () => {
  const styles = useStyles();
  const params = useParams<'TopupDemo'>();
  const activeId = useAppSelector(accountIdSelector);
  const account = params.account || activeId;
  const { state, data, reload } = useLoad(getTopupDemoAttributes, account ? { account } : null);
  const [amount, setAmount] = useState<number>();
  const [submit, isSubmitting] = useSubmit(setBalance, {
    skipOnlineCheck: true,
    successText: 'Demo balance Anda berhasil diubah',
    onDone: () => pop(),
    onError: () => alertError('Top up Demo Gagal'),
    onSettled: ({ end }) => end === 'done' && markListOutdated(),
  });

  if (state === 'loading') return <TopupDemoLoading />;
  if (!data) return <LoadFailed onRetry={reload} />;
  return (
    <Page
      bar={
        <>
          {!!data.has_open_transaction && (
            <Label center size={11} color="red1" style={styles.warning}>
              Untuk mengubah demo balance, Anda perlu menutup semua transaksi open
            </Label>
          )}
          <SubmitButton
            label="Konfirmasi"
            isReady={amount !== undefined && !data.has_open_transaction}
            isSubmitting={isSubmitting}
            onPress={() => amount !== undefined && submit(account, amount)}
          />
        </>
      }
    >
      <Label style={styles.notice}>
        Demo balance akan diubah sesuai dengan nominal pilihan Anda dan tidak menambah saldo aktif Anda saat
        ini.
      </Label>
      <Label role="heading" bold size={14} color="dark1">
        Ubah demo balance menjadi
      </Label>
      <View role="radiogroup" aria-label="Demo balance" style={styles.cards}>
        {completeRecords(data.initial_deposit_list, 'initial_deposit').map((option) => (
          <CardTopupDemo
            key={option.initial_deposit}
            option={option}
            isChosen={option.initial_deposit === amount}
            onPress={() => setAmount(option.initial_deposit)}
          />
        ))}
      </View>
    </Page>
  );
};

export default TopupDemo;

interface CardTopupDemoProps {
  option: DemoTopUpAttributes['initial_deposit_list'][number];
  isChosen: boolean;
  onPress: () => void;
}

const CardTopupDemo = ({ option, isChosen, onPress }: CardTopupDemoProps) => {
  const styles = useStyles();
  return (
    <Pressable
      role="radio"
      aria-checked={isChosen}
      disabled={useIsSending()}
      onPress={onPress}
      style={[styles.card, isChosen && styles.chosen]}
    >
      <Label bold size={16} color="greenDemo">{`$ ${numberWithCommas(option.initial_deposit)}`}</Label>
      <Label size={10} color="textGrey">
        Estimasi Dalam Rupiah
      </Label>
      <Label medium size={11}>{`IDR ${numberWithSeparator(option.initial_deposit_idr) ?? '-'}`}</Label>
    </Pressable>
  );
};

const TopupDemoLoading = () => {
  const styles = useStyles();
  return (
    <Page
      bar={
        <LoadingPlaceholderContainer>
          <LoadingPlaceholder loopingCounts={2} style={styles.textBlock} />
          <LoadingPlaceholder style={styles.buttonBlock} />
        </LoadingPlaceholderContainer>
      }
    >
      <LoadingPlaceholderContainer style={styles.skeleton}>
        <LoadingPlaceholder loopingCounts={3} style={styles.textBlock} />
        <View style={styles.cards}>
          <LoadingPlaceholder loopingCounts={4} style={styles.cardBlock} />
        </View>
      </LoadingPlaceholderContainer>
    </Page>
  );
};

const useStyles = createUseStyles(({ wp }) => ({
  notice: {
    marginVertical: wp(16),
    padding: wp(12),
    borderWidth: 1,
    borderRadius: wp(8),
    borderColor: theme.borderVaBg,
    backgroundColor: theme.infoBg,
  },
  cards: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-between',
    rowGap: wp(12),
    marginTop: wp(12),
  },
  card: {
    width: '48%',
    gap: wp(2),
    paddingVertical: wp(12),
    paddingHorizontal: wp(9),
    borderWidth: 1,
    borderRadius: wp(8),
    borderColor: theme.inactive,
    backgroundColor: theme.white,
  },
  chosen: { borderColor: theme.greenDemo, backgroundColor: 'rgba(0, 165, 98, 0.1)' },
  warning: { marginBottom: wp(10) },
  skeleton: { paddingTop: wp(16) },
  textBlock: { width: '100%', height: wp(14) },
  cardBlock: { width: '48%', height: wp(86) },
  buttonBlock: { width: '100%', height: wp(50), marginTop: wp(12) },
}));
