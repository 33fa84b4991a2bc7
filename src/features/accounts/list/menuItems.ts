import type { DemoListEntry, LiveListEntry } from '@/model/accountList';
import { seal } from '@/pure/sealed';
import { navigate } from '@/services/navigation';
import { translate } from '@/texts';

type LiveEntry = LiveListEntry & { mode: 'Live' };
/** An entry of the live or the demo list; `mode` tells which. */
export type ListEntry = LiveEntry | (DemoListEntry & { mode: 'Demo' });

export const isLive = (entry: ListEntry): entry is LiveEntry => entry.mode === 'Live';

/** The items that do more than open a page. */
export interface MenuActions {
  reactivate: () => void;
  checkLeverage: () => void;
  askFreeSwap: (type: 'aktif' | 'cancel') => void;
  trade: () => void;
}

interface MenuItem {
  isShown: boolean | undefined;
  label: string;
  run: () => void;
  /** The action closes the menu itself when it is done. */
  keepsMenu?: true;
}

export const accountIdOf = (entry: ListEntry) => (isLive(entry) ? entry.id : entry.demo_id);
/** Undefined for a demo account, whose own id can also be the id of some live account. */
export const liveIdOf = (entry: ListEntry) => (isLive(entry) ? entry.id : undefined);

/** What the server allows for the account, in the menu's order. */
export const menuItems = (entry: ListEntry, actions: MenuActions) => {
  const { account, investor_password, meta_version } = entry;
  const buttons = entry.buttons ?? {};
  const call = buttons.schedule_call_data;
  const isMt5 = meta_version === 'MT5';
  const items: MenuItem[] = [
    {
      isShown: call?.is_allow_schedule_call,
      label: 'Jadwalkan Verifikasi',
      run: () =>
        call &&
        navigate('Callme', {
          dataAccount: { live_id: call.live_id, process_id: call.process_id },
          sourceSchedule: 'Other',
        }),
    },
    {
      isShown: buttons.is_show_reactivate_account,
      label: 'Aktivasi Ulang Akun',
      run: actions.reactivate,
    },
    {
      isShown: buttons.is_show_password_investor,
      label: translate('InvestorPassword'),
      run: () => navigate('InvestorPassword', { account, investorPassword: seal(investor_password) }),
    },
    {
      isShown: buttons.is_show_account_data,
      label: translate('AccountData'),
      run: () => navigate('accountDetail', { accountId: accountIdOf(entry) }),
    },
    {
      isShown: buttons.is_show_account_data,
      label: translate('MyDocument'),
      run: () => navigate('MyDocument', { liveId: liveIdOf(entry) }),
    },
    { isShown: buttons.is_show_deposit, label: translate('Deposit'), run: () => navigate('DepositScreen') },
    { isShown: buttons.is_show_withdrawal, label: 'Withdraw', run: () => navigate('WithDraw') },
    { isShown: buttons.is_show_overbook, label: 'OverBook', run: () => navigate('OverBook') },
    {
      isShown: buttons.is_show_change_password_meta,
      label: translate(isMt5 ? 'Changemt5Password' : 'Changemt4Password'),
      run: () =>
        navigate(isMt5 ? 'ResetPasswordMt5' : 'ResetPasswordMt4', {
          account,
          type: entry.mode,
        }),
    },
    {
      isShown: buttons.is_show_high_leverage,
      label: 'High Leverage',
      run: actions.checkLeverage,
      keepsMenu: true,
    },
    {
      isShown: buttons.is_show_register_free_swap,
      label: 'Aktifkan Free Swap',
      run: () => actions.askFreeSwap('aktif'),
      keepsMenu: true,
    },
    {
      isShown: buttons.is_show_nonactive_free_swap,
      label: 'Nonaktifkan Free Swap',
      run: () => actions.askFreeSwap('cancel'),
      keepsMenu: true,
    },
    {
      isShown: buttons.is_show_change_demo_balance,
      label: 'Ubah Demo Balance',
      run: () => navigate('TopupDemo', { account }),
    },
    {
      isShown: buttons.is_show_trade_now,
      label: isMt5 ? 'Trading dengan MT5' : 'Trading Sekarang',
      run: actions.trade,
    },
  ];
  return items.filter(({ isShown }) => isShown);
};
