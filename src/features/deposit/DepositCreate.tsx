import { useState } from 'react';
import { View } from 'react-native';
import { PendingPage } from '@/features/funds/shared/Pending';
import type { Id } from '@/model/api';
import type { DepositAccount, DepositMethod } from '@/model/deposit';
import { sameId } from '@/pure/ids';
import { getDepositAccount } from '@/services/api/deposit';
import { useInFront, useLoad, useTimeout } from '@/services/hooks';
import { navigate } from '@/services/navigation';
import { fundedAccount } from '@/services/options/accounts';
import { useAppSelector } from '@/store';
import { alertError } from '@/store/overlays';
import { accountIdSelector } from '@/store/selectors';
import { Card } from '@/ui/Card';
import { DropDown } from '@/ui/fields/DropDown';
import { Icon } from '@/ui/Icon';
import { SvgImage } from '@/ui/images/SvgImage';
import { Label } from '@/ui/Label';
import { Page } from '@/ui/page/Page';
import { Pill } from '@/ui/Pill';
import { Pressable } from '@/ui/Pressable';
import { createUseStyles } from '@/ui/styles';
import { theme } from '@/ui/theme';
import { PAGE_ELEMENT } from '@/ui/tours';
import { useLayoutElement } from '@/ui/useLayoutElement';
import { Heading } from './parts';

interface DepositCreateProps {
  initialAccount?: { account?: Id };
  /** Called once, when the accounts have loaded and the page is in front. */
  onShown?: () => void;
}

/** The first step of a deposit: which account, and by which method. */
export default function DepositCreate({ initialAccount, onShown }: DepositCreateProps) {
  const attributes = useLoad(() => getDepositAccount(), undefined, { perAccount: false });
  const activeLogin = useAppSelector(accountIdSelector);
  const [initialLogin] = useState(String(initialAccount ? initialAccount.account : activeLogin));
  const [pickedId, setPickedId] = useState<Id | null>(null);
  const accountElement = useLayoutElement(PAGE_ELEMENT.depositAccount);
  const methodsElement = useLayoutElement(PAGE_ELEMENT.depositMethods);
  const styles = useStyles();

  const [isReported, setReported] = useState(false);
  const isShown = useInFront() && !!attributes.data && !!onShown;
  const report = () => {
    setReported(true);
    onShown?.();
  };
  useTimeout(report, isShown && !isReported ? 0 : null);

  if (!attributes.data) return <PendingPage load={attributes} blocks={[50, 20, 80, 80, 80, 80]} />;
  const accounts = attributes.data.accountlist ?? [];
  const account =
    accounts.find(({ live_id }) => sameId(live_id, pickedId)) ??
    accounts.find((one) => sameId(one.account, initialLogin)) ??
    accounts[0];
  return (
    <Page>
      <View {...accountElement}>
        <DropDown
          label="Pilih Akun Live Anda"
          placeholder="-Pilih Akun Live Anda-"
          isRequired
          items={accounts.map(fundedAccount)}
          value={account?.live_id}
          onValueChange={setPickedId}
        />
      </View>
      <Heading>Pilih Metode Deposit</Heading>
      <View {...methodsElement} style={styles.methods}>
        {attributes.data.typedeposit?.map((method, index) => (
          <MethodRow key={index} method={method} account={account} />
        ))}
      </View>
    </Page>
  );
}

const start = (code: DepositMethod['code'], account?: DepositAccount) => {
  if (!account) {
    alertError('Mohon memilih akun live terlebih dahulu');
    return;
  }
  const { live_id: liveId, currency } = account;
  if (code === 'virtual_account') navigate('DepositOptions', { liveId, account: account.account });
  if (code === 'e-wallet') navigate('EWallet', { liveId });
  if (code === 'bank')
    navigate('CreateDepositManual', {
      liveId,
      liveAccountField: liveId,
      transactionId: account.transaction_type_id,
      currency,
      currencyFrom: currency,
      tranRate: account.tran_rate,
      typeMessage: account.deposit_manual_note_key,
    });
};

const availability = (code: DepositMethod['code'], account?: DepositAccount) => {
  const gated = (name: string, isOpen: boolean) => ({
    isOpen,
    testID: `btn_${name}_${isOpen ? 'enable' : 'disabled'}`,
  });
  if (code === 'virtual_account') return gated('Virtual_account', !!account?.is_va_allowed);
  if (code === 'e-wallet') return gated('e-wallet', !!account?.is_ewallet_allowed);
  return { isOpen: true, testID: 'btn_ManualTransfer' };
};

const MethodRow = ({ method, account }: { method: DepositMethod; account?: DepositAccount }) => {
  const styles = useStyles();
  const { isOpen, testID } = availability(method.code, account);
  const icon = isOpen ? method.icon : method.icon_disabled;
  const badge = method['data-tags']?.[0];
  const layoutElement = useLayoutElement(
    method.code === 'e-wallet' ? PAGE_ELEMENT.depositEWallet : undefined,
  );
  return (
    <Pressable
      {...layoutElement}
      role="button"
      testID={testID}
      disabled={!isOpen}
      onPress={() => start(method.code, account)}
    >
      <Card style={[styles.row, !isOpen && styles.closed]}>
        {!!icon && <SvgImage fullUri={icon} {...styles.logo} />}
        <View style={styles.texts}>
          <View style={styles.title}>
            <Label bold size={14} color="dark1">
              {method.name}
            </Label>
            {!!badge && <Pill label={badge} color="inComplete" />}
          </View>
          <Label size={11} color={isOpen ? 'pendingTitle' : 'red1'}>
            {isOpen ? method.description : method.description_disabled}
          </Label>
        </View>
        <Icon name="chevron-right" />
      </Card>
    </Pressable>
  );
};

const useStyles = createUseStyles(({ wp }) => ({
  methods: { gap: wp(12), marginTop: wp(12) },
  row: { flexDirection: 'row', alignItems: 'center', gap: wp(10), padding: wp(14) },
  closed: { backgroundColor: theme.inactive },
  logo: { width: wp(40), height: wp(40) },
  texts: { flex: 1, gap: wp(2) },
  title: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: wp(6) },
}));
