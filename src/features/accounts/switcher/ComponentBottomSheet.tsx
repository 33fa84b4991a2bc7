import { useEffect } from 'react';
import type { AccountEntry } from '@/model/account';
import { checkEmailVerification } from '@/services/guards';
import { useSocket } from '@/services/live/notificationSocket';
import { navigate } from '@/services/navigation';
import { accountChanger, flags, setUserProfile } from '@/services/session';
import { refreshAccountListData } from '@/services/session/user/refresh';
import { store, useAppSelector } from '@/store';
import { behindLoader, closeAccountSlider } from '@/store/overlays';
import { accountIdSelector, userSelector } from '@/store/selectors';
import { translate } from '@/texts';
import { Button } from '@/ui/buttons/Button';
import { EaUploaderInfo } from '@/ui/EaUploaderInfo';
import { Icon } from '@/ui/Icon';
import { Sheet } from '@/ui/sheets/Sheet';
import { wp } from '@/ui/sizes';
import { theme } from '@/ui/theme';
import { ActiveAccount } from './ActiveAccount';
import { BalanceHistoryItem } from './BalanceHistoryItem';

/** The account switcher: the active account with its live figures, and the others to switch to. */
export const ComponentBottomSheet = () => {
  const { visible } = useAppSelector(({ generalReducer }) => generalReducer.accountBottomSheet);
  useSocket();
  return (
    <Sheet
      visible={visible}
      name="Akun Trading"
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
      <Accounts />
    </Sheet>
  );
};

const plus = () => <Icon name="plus" size={wp(16)} color={theme.mainColor} />;

const openLiveAccount = () => {
  const { personal_info } = userSelector(store.getState());
  void checkEmailVerification(personal_info?.email, 'CreateLiveAccountRevamp');
  closeAccountSlider();
};

const Accounts = () => {
  const { demo_accounts = [], live_accounts = [] } = useAppSelector(userSelector);
  const activeId = useAppSelector(accountIdSelector);
  useEffect(() => void refresh(), []);

  return (
    <>
      {live_accounts.some(({ is_uploader_ea }) => is_uploader_ea) && (
        <EaUploaderInfo text="Layanan Nimbo VPS masih aktif di salah satu akun Anda" />
      )}
      <ActiveAccount />
      {[...demo_accounts, ...live_accounts]
        .filter(({ account, status_code }) => account !== activeId && !APPLIED_FOR.includes(status_code))
        .map((entry) => (
          <BalanceHistoryItem key={entry.account} item={entry} onSwitch={change} onDeposit={deposit} />
        ))}
    </>
  );
};

const APPLIED_FOR: AccountEntry['status_code'][] = ['process', 'incomplete'];

const refresh = async () => {
  const reply = await refreshAccountListData();
  if (reply?.data) await setUserProfile(reply.data);
};

const change = async (entry: AccountEntry) => {
  flags.qivaOnAccountChange = true;
  try {
    await behindLoader(() => accountChanger(entry));
  } finally {
    flags.qivaOnAccountChange = false;
    closeAccountSlider();
  }
};

const deposit = (initialAccount: AccountEntry) => {
  navigate('DepositScreen', { initialAccount });
  closeAccountSlider();
};
