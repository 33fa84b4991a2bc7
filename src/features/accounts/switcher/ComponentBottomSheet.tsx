import { useEffect } from 'react';
import type { AccountEntry } from '@/model/account';
import { isDecided } from '@/pure/accounts';
import { checkEmailVerification } from '@/services/guards';
import { useSocket } from '@/services/push/notificationSocket';
import { accountChanger, setUserProfile } from '@/services/session';
import { refreshAccountListData } from '@/services/session/user/refresh';
import { store, useAppSelector } from '@/store';
import { closeAccountSlider } from '@/store/overlays';
import { accountIdSelector, accountsSelector, userSelector } from '@/store/selectors';
import { translate } from '@/texts';
import { Button } from '@/ui/buttons/Button';
import { Icon } from '@/ui/Icon';
import { Sheet } from '@/ui/sheets/Sheet';
import { useSizes } from '@/ui/sizes';
import { createUseStyles } from '@/ui/styles';
import { theme } from '@/ui/theme';
import { depositTo } from '../depositTo';
import { NimboNotice } from '../NimboNotice';
import { ActiveAccount } from './ActiveAccount';
import { BalanceHistoryItem } from './BalanceHistoryItem';

/** With more rows the sheet scrolls. It is half the screen high then, but shows at least three and a half. */
const MAX_FITTED_ROWS = 4;

/** The account switcher: the active account with its live figures, and the others to switch to. */
export const ComponentBottomSheet = () => {
  const { hp, wp } = useSizes();
  const { visible } = useAppSelector(({ generalReducer }) => generalReducer.accountBottomSheet);
  const activeId = useAppSelector(accountIdSelector);
  const others = useAppSelector(accountsSelector).filter(
    (entry) => entry.account !== activeId && isDecided(entry),
  );
  useSocket();
  return (
    <Sheet
      visible={visible}
      name="Akun Trading"
      height={others.length > MAX_FITTED_ROWS ? Math.max(hp(320), wp(465)) : undefined}
      onClose={closeAccountSlider}
      bar={
        <Button
          testID="btn_create_live"
          label={translate('createLiveAccount')}
          noGradient
          style={{ backgroundColor: theme.white }}
          labelStyle={{ color: theme.mainColor }}
          prepend={plus}
          onPress={openLiveAccount}
        />
      }
    >
      <Accounts others={others} />
    </Sheet>
  );
};

const plus = () => <Icon name="plus" size={16} color={theme.mainColor} />;

const openLiveAccount = () => {
  const { personal_info } = userSelector(store.getState());
  void checkEmailVerification(personal_info?.email, 'CreateLiveAccountRevamp');
  closeAccountSlider();
};

const Accounts = ({ others }: { others: AccountEntry[] }) => {
  const styles = useStyles();
  const { live_accounts } = useAppSelector(userSelector);
  useEffect(() => void refresh(), []);

  return (
    <>
      <NimboNotice accounts={live_accounts} style={styles.notice} />
      <ActiveAccount />
      {others.map((entry) => (
        <BalanceHistoryItem key={entry.account} item={entry} onSwitch={change} onDeposit={deposit} />
      ))}
    </>
  );
};

const refresh = async () => {
  const reply = await refreshAccountListData();
  if (reply?.data) await setUserProfile(reply.data);
};

const change = async (entry: AccountEntry) => {
  await accountChanger(entry);
  closeAccountSlider();
};

const deposit = (entry: AccountEntry) => {
  depositTo(entry);
  closeAccountSlider();
};

const useStyles = createUseStyles(({ wp }) => ({
  notice: { paddingBottom: wp(10), borderBottomWidth: 1, borderBottomColor: theme.borderLine },
}));
