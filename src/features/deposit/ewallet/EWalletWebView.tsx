import { useRef } from 'react';
import { CLIENT_PATH } from '@/config/settings';
import { originOf } from '@/platform/linking/webPages';
import { EwalletChargePaymentCancelNotification } from '@/services/api/deposit';
import { useOnFocus } from '@/services/hooks';
import { isInFront, usePage } from '@/services/hooks/front';
import { closeBeneath, pop, replace, useParams } from '@/services/navigation';
import { settle } from '@/services/request/settle';
import { behindLoader, openNetworkAlert, showToast } from '@/store/overlays';
import { useBackPress } from '@/ui/page/useBackPress';
import { useHeader } from '@/ui/page/useHeader';
import { WebPage } from '@/ui/page/WebPage';
import { refreshHistory, showHistory } from '../showHistory';
import { usePageView } from '../usePageView';

const HEADERS = { browser: 'mobile' };
/** The page closes after this long even if the cancellation is still unanswered. */
const CANCEL_WAIT_MS = 5000;

/** The query of the web site's result address; undefined for any other address. */
const readResult = (address: string, kind: 'payment' | 'link') =>
  address.startsWith(`${CLIENT_PATH}/re?d=ewallet_${kind}_result`)
    ? Object.fromEntries(new URL(address).searchParams)
    : undefined;

/** The provider's page, on which the client confirms a linking or a payment. */
export default function EWalletWebView() {
  const page = usePage();
  const { authUrl = '', verifyType, reference_no, bankId, bankName } = useParams<'eWalletWebview'>();
  usePageView('Linking Third-Party', { 'E-Wallet Type': bankName });
  const isCharge = verifyType === 'deposit';
  const result = useRef<Record<string, string>>(undefined);
  const hasLeft = useRef(false);
  const isCancelling = useRef(false);

  // `replace` acts on the page in front, so a result that arrives under another page waits.
  const showResult = () => {
    const query = result.current;
    if (!query || hasLeft.current || !isInFront(page)) return;
    hasLeft.current = true;
    if (isCharge) replace('SuccessTopUpEWallet', { isSuccess: query.s, referenceId: query.r, bankName });
    else replace('eWalletConfirmation', { ...query, bankId, bankName });
  };
  useOnFocus(showResult);
  const watch = (address: string) => {
    result.current ??= readResult(address, isCharge ? 'payment' : 'link');
    showResult();
  };

  const cancel = async () => {
    if (!reference_no || isCancelling.current) return;
    isCancelling.current = true;
    const outcome = await behindLoader(() =>
      Promise.race([
        settle(() => EwalletChargePaymentCancelNotification({ reference_no })),
        new Promise<undefined>((resolve) => setTimeout(resolve, CANCEL_WAIT_MS)),
      ]),
    );
    isCancelling.current = false;
    if (hasLeft.current || outcome?.end === 'signedOut') return;
    if (outcome?.end === 'done') return isInFront(page) && pop();
    // The charge may have been paid just before: the history tells, and the user can't go back to pay again.
    if (outcome?.end === 'refused') showToast(outcome.text, 'error');
    else openNetworkAlert({ screen: 'ManualDeposit' });
    if (isInFront(page)) showHistory();
    closeBeneath(['EWalletTopUp', 'eWalletWebview']);
    refreshHistory();
  };
  useHeader(reference_no ? { backFunction: cancel } : {});
  useBackPress(!!reference_no, cancel);

  return (
    <WebPage
      isFlow
      title="Halaman E-Wallet"
      address={authUrl}
      publicHeaders={HEADERS}
      reportingOrigin={originOf(CLIENT_PATH)}
      onNavigate={watch}
    />
  );
}
