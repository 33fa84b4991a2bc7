import { isYes } from '@/pure/forms';
import { getDisclaimerAgreement } from '@/services/api/markets';
import { getSessionId } from '@/services/installation';
import { accountScope } from '@/services/scopes';
import { store } from '@/store';
import { setCurrentSettings } from '@/store/general';
import { activeAccountSelector } from '@/store/selectors';
import { tryLoad } from '@/services/request/tryLoad';

/** Loads the active account's one-click trading consents. A failure leaves them unchanged. */
export const getDisclaimerData = async () => {
  const { id, isFakeAccount, is_demo_account } = activeAccountSelector(store.getState());
  if (isFakeAccount) return null;
  const query = {
    account_mode: is_demo_account ? 'DEMO' : 'LIVE',
    account: id,
    unique_id: getSessionId(),
  } as const;
  const keep = ({ open, close, cancel }: Consent) =>
    store.dispatch(
      setCurrentSettings({
        one_click_trading: isYes(open),
        one_click_close: isYes(close),
        one_click_cancel: isYes(cancel),
      }),
    );
  return tryLoad(() => getDisclaimerAgreement(query), keep, accountScope);
};

type Consent = Record<'open' | 'close' | 'cancel', unknown>;
