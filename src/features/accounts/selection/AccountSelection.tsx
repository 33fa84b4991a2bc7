import { useEffect, useEffectEvent, useState } from 'react';
import { View } from 'react-native';
import type { AccountEntry } from '@/model/account';
import { isInForeground, onForegroundChange } from '@/platform/foreground';
import { isDecided } from '@/pure/accounts';
import { BRAZE_LOGS, brazeLog } from '@/services/analytics';
import { getDashboardInitialData } from '@/services/api/user';
import { checkReferralDirection } from '@/services/guards';
import { useDidUpdateEffect, useOnFocus } from '@/services/hooks';
import { setAppInstanceIdStore } from '@/services/installation';
import { reset, useParams } from '@/services/navigation';
import { accountChanger, executeBranchCallback, setUserProfile } from '@/services/session';
import { tryLoad } from '@/services/request/tryLoad';
import { refreshAccountListData } from '@/services/session/user/refresh';
import { store, useAppSelector } from '@/store';
import { ACTIVITY_CLASS, ACTIVITY_STATUS, ACTIVITY_TYPE, storeActivityLog } from '@/store/activityLog';
import { openVideoAgreeBottomSheet, setPpaAgreementBottomSheet } from '@/store/general';
import { getCurrentPopupStatus } from '@/store/overlays';
import { accountsSelector, notifRefreshTokenSelector, reactivationReferralSelector } from '@/store/selectors';
import { SubmitButton } from '@/ui/buttons/SubmitButton';
import { Page } from '@/ui/page/Page';
import { createUseStyles } from '@/ui/styles';
import { useBackPress } from '@/ui/page/useBackPress';
import { depositTo } from '../depositTo';
import { NimboNotice } from '../NimboNotice';
import { AccountSelectionItem } from './AccountSelectionItem';

/** The page after a sign-in, on which the client chooses the account to trade with. */
const AccountSelection = () => {
  const styles = useStyles();
  const { packLogic } = useParams<'AccountSelection'>();
  const accounts = useAppSelector(accountsSelector);
  const refreshToken = useAppSelector(notifRefreshTokenSelector);
  const referral = useAppSelector(reactivationReferralSelector);
  const [selection, setSelection] = useState('');
  const rows = accounts.filter(isDecided);
  const selected = rows.find(({ account }) => account === selection);

  const start = useEffectEvent(() => runFirstSteps(packLogic));
  useEffect(() => start(), []);
  useEffect(() => {
    if (referral.isReactivation) void checkReferralDirection({ isUpdateRedux: true });
  }, [referral]);
  // A first deposit may have arrived meanwhile, and made its account usable.
  const refresh = () => void refreshAccountListData();
  useDidUpdateEffect(refresh, [refreshToken]);
  useOnFocus((isReturn) => isReturn && refresh());
  useEffect(() => onForegroundChange(() => isInForeground() && void refreshAccountListData()), []);
  useBackPress(true, () => {});

  const press = (entry: AccountEntry) => {
    if (entry.status_code === 'deposit_now') depositTo(entry);
    else setSelection(entry.account);
  };

  return (
    <Page
      bar={
        <SubmitButton
          label="Trading Sekarang"
          isReady={!!selected}
          onPress={() => selected && startTrading(selected, packLogic)}
        />
      }
    >
      <View role="radiogroup" aria-label="Akun Trading" style={styles.rows}>
        <NimboNotice accounts={accounts} />
        {rows.map((entry) => (
          <AccountSelectionItem
            key={entry.account}
            item={entry}
            selected={entry === selected}
            onPress={press}
          />
        ))}
      </View>
    </Page>
  );
};

export default AccountSelection;

const runFirstSteps = (packLogic?: () => void) => {
  void setAppInstanceIdStore();
  void tryLoad(getDashboardInitialData, (user) => {
    if (user.regenerate_document_ppa)
      store.dispatch(setPpaAgreementBottomSheet({ visible: true, packLogic }));
    void setUserProfile(user);
  });
  if (getCurrentPopupStatus() === 'willshow') store.dispatch(openVideoAgreeBottomSheet({}));
};

const startTrading = async (entry: AccountEntry, packLogic?: () => void) => {
  if (!(await accountChanger(entry, { isReal: true }))) return;
  void storeActivityLog({ act: ACTIVITY_TYPE.login, typ: ACTIVITY_CLASS.usr, st: ACTIVITY_STATUS.success });
  brazeLog(BRAZE_LOGS.homeScreenView);
  reset('Dashboard');
  packLogic?.();
  executeBranchCallback();
};

const useStyles = createUseStyles(({ wp }) => ({
  rows: { gap: wp(12), paddingTop: wp(16) },
}));
