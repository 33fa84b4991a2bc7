import type { AccountEntry, ActiveAccount } from '@/model/account';
import { clearEmitter } from '@/services/live/registry';
import { accountScope, sessionScope } from '@/services/scopes';
import { store } from '@/store';
import { revokeOneClick, setOneClickTradeOverhaul } from '@/store/general';
import { accountIdSelector } from '@/store/selectors';
import {
  setAccountPositionRatio,
  setAppSymbols,
  setCurrentActiveAccount,
  setTradeableSymbol,
  setUserFavorites,
  UNKNOWN_FIGURES,
} from '@/store/session';
import { loadAccountData } from './accountData';

/** The placeholder for a client without a trading account. */
export const FakeDemoAccount: AccountEntry = { account: '', server: '', lot: 0, isFakeAccount: true };

/**
 * Switches to an account, whose data then load in the background. False once the session has ended. With
 * `isReal` the account is usable, even if its record says `isFakeAccount`.
 */
export const accountChanger = async (entry: AccountEntry | undefined, { isReal = false } = {}) => {
  if (!entry) throw new Error('There is no account to switch to');
  if (sessionScope.isOver()) return false;

  const isOther = entry.account !== accountIdSelector(store.getState());
  if (isOther) accountScope.begin();
  store.dispatch(setOneClickTradeOverhaul({ isActive: false }));
  if (isOther) store.dispatch(revokeOneClick());
  clearEmitter();

  if (isOther) {
    store.dispatch(setTradeableSymbol([]));
    store.dispatch(setAppSymbols({}));
    store.dispatch(setUserFavorites([]));
    store.dispatch(setAccountPositionRatio([]));
  }
  const account = toActive(entry, isReal);
  store.dispatch(setCurrentActiveAccount({ ...(isOther && UNKNOWN_FIGURES), ...account }));
  if (!account.isFakeAccount) loadAccountData();
  return true;
};

const toActive = (entry: AccountEntry, isReal: boolean): Partial<ActiveAccount> => ({
  id: entry.account,
  balance: entry.portofolio_info?.balance ?? 0,
  equity: entry.portofolio_info?.equity ?? 0,
  server: entry.server ?? '',
  usergroup: entry.group_meta,
  is_demo_account: Boolean(entry.demo_id),
  lot: entry.lot,
  live_id: entry.live_id ?? '',
  isFakeAccount: !isReal && Boolean(entry.isFakeAccount),
});
