import { useRef, useState } from 'react';
import { RefreshControl, View } from 'react-native';
import { PendingPage } from '@/features/funds/shared/Pending';
import type { Id } from '@/model/api';
import type { EwalletBank } from '@/model/ewallet';
import { sameId } from '@/pure/ids';
import { amountWithCommas } from '@/pure/money';
import { refusalText } from '@/pure/replies';
import { trackMixpanelPage } from '@/services/analytics';
import { getEwalletList, unlinkEwallet } from '@/services/api/deposit';
import { useDidUpdateEffect, useOnFocus } from '@/services/hooks';
import { navigate, useParams } from '@/services/navigation';
import { settle } from '@/services/request/settle';
import { behindLoader, openNetworkAlert, showToast } from '@/store/overlays';
import { TextButton } from '@/ui/buttons/TextButton';
import { Card } from '@/ui/Card';
import { Icon } from '@/ui/Icon';
import { SvgImage } from '@/ui/images/SvgImage';
import { Label } from '@/ui/Label';
import { Page } from '@/ui/page/Page';
import { Pressable } from '@/ui/Pressable';
import { createUseStyles } from '@/ui/styles';
import { theme } from '@/ui/theme';
import { Heading } from '../parts';
import { EWalletUnlinkBottomSheet } from './EWalletUnlinkBottomSheet';

const FRESH_BALANCES = { is_refresh_balance: 1 } as const;

const hasLink = (wallets: EwalletBank[], id: Id) =>
  wallets.some(({ linked_ewallets }) => linked_ewallets?.some((link) => sameId(link.ewallet_bank_id, id)));

/** The e-wallet providers, each with the account that the client has linked. */
export default function EWallet() {
  const { liveId } = useParams<'EWallet'>();
  const [list, setList] = useState<EwalletBank[] | 'loading' | 'failed'>('loading');
  const [linkToRemove, setLinkToRemove] = useState<Id>();
  const latestRequest = useRef(0);
  const isUnlinking = useRef(false);

  const fetchList = async (query?: typeof FRESH_BALANCES) => {
    const request = ++latestRequest.current;
    const outcome = liveId ? await settle(() => getEwalletList({ live_id: liveId, ...query })) : undefined;
    const wallets = outcome?.end === 'done' ? (outcome.reply.data ?? []) : 'failed';
    if (request === latestRequest.current) setList(wallets);
    return wallets;
  };
  const reload = (query?: typeof FRESH_BALANCES) => {
    setList('loading');
    void fetchList(query);
  };
  useOnFocus(() => {
    trackMixpanelPage('Deposit Create E-Wallet');
    reload();
  });
  useDidUpdateEffect(() => reload(), [liveId]);

  const unlink = async () => {
    setLinkToRemove(undefined);
    if (linkToRemove === undefined || isUnlinking.current) return;
    isUnlinking.current = true;
    const outcome = await behindLoader(async () => {
      const result = await settle(() => unlinkEwallet({ ewallet_bank_id: linkToRemove }));
      if (result.end !== 'done' && result.end !== 'unknown') return result;
      const wallets = await fetchList(FRESH_BALANCES);
      // Without a reply, the list tells whether it was unlinked.
      const isGone = wallets !== 'failed' && !hasLink(wallets, linkToRemove);
      return result.end === 'unknown' && isGone ? ({ end: 'done', reply: undefined } as const) : result;
    });
    isUnlinking.current = false;
    if (outcome.end === 'done') showToast(outcome.reply?.data?.message?.id || 'E-Wallet berhasil dihapus');
    else if (outcome.end === 'unknown') openNetworkAlert({});
    else if (outcome.end === 'refused')
      showToast(refusalText(outcome.reply) || 'Menghapus e-wallet gagal', 'error');
  };

  const open = (eWallet: EwalletBank) => {
    if (eWallet.linked_ewallets?.length) navigate('EWalletTopUp', { eWallet, liveId });
    else navigate('eWalletInput', { bankId: eWallet.bank_id, liveId });
  };

  if (typeof list === 'string')
    return <PendingPage load={{ state: liveId ? list : 'idle', reload }} blocks={[20, 68, 68, 68, 68]} />;
  return (
    <>
      <Page refreshControl={<RefreshControl refreshing={false} onRefresh={() => reload(FRESH_BALANCES)} />}>
        <Heading>Pilih E-Wallet Anda</Heading>
        {list.map((wallet) => (
          <WalletCard
            key={wallet.bank_id}
            wallet={wallet}
            onPress={() => open(wallet)}
            onUnlink={setLinkToRemove}
          />
        ))}
      </Page>
      <EWalletUnlinkBottomSheet
        type="unlink"
        visible={linkToRemove !== undefined}
        closeModal={() => setLinkToRemove(undefined)}
        onPress={unlink}
      />
    </>
  );
}

interface WalletCardProps {
  wallet: EwalletBank;
  onPress: () => void;
  onUnlink: (linkId: Id) => void;
}

const WalletCard = ({ wallet, onPress, onUnlink }: WalletCardProps) => {
  const styles = useStyles();
  const link = wallet.linked_ewallets?.[0];
  return (
    <Card style={styles.card}>
      <Pressable role="button" testID={`btn_${wallet.bank_name}`} onPress={onPress} style={styles.top}>
        <SvgImage fullUri={wallet.bank_image} {...styles.logo} />
        <View style={styles.texts}>
          <Label bold size={14} color="dark1">
            {wallet.bank_name}
          </Label>
          {link ? (
            <Label testID="amount_value" medium color={link.balance === 0 ? 'red1' : 'greenDemo'}>
              IDR {amountWithCommas(link.balance)}
            </Label>
          ) : (
            <Label color="textGrey">Hubungkan Akun</Label>
          )}
        </View>
        <Icon name="chevron-right" />
      </Pressable>
      {link && (
        <View style={styles.link}>
          <Label color="textGrey">{link.phone_number}</Label>
          <TextButton label="Hapus Akun" color={theme.blue1} onPress={() => onUnlink(link.ewallet_bank_id)} />
        </View>
      )}
    </Card>
  );
};

const useStyles = createUseStyles(({ wp }) => ({
  card: { marginTop: wp(12) },
  top: { flexDirection: 'row', alignItems: 'center', gap: wp(12), padding: wp(14) },
  logo: { width: wp(40), height: wp(40) },
  texts: { flex: 1 },
  link: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    marginHorizontal: wp(14),
    paddingVertical: wp(12),
    borderTopWidth: 1,
    borderTopColor: theme.borderLine,
  },
}));
