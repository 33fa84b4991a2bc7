import { useState } from 'react';
import type { Id } from '@/model/api';
import { firstError, refusalText } from '@/pure/replies';
import { getHighLeverageFirstAttributes } from '@/services/api/accounts';
import { isInFront, usePage } from '@/services/hooks/front';
import { useLatestRequest } from '@/services/hooks/useLatestRequest';
import { navigate } from '@/services/navigation';
import { alertError, openAlert, openNetworkAlert } from '@/store/overlays';

/**
 * Asks the server whether the account may have high leverage, then opens the page about it. An answer that
 * comes after the menu was closed is ignored.
 */
export const useLeverageCheck = (id: Id | undefined, closeMenu: () => void) => {
  const page = usePage();
  const [isChecking, setChecking] = useState(false);

  useLatestRequest(
    isChecking ? `check ${id}` : '',
    () => getHighLeverageFirstAttributes({ live_id: id }),
    (outcome) => {
      closeMenu();
      if (outcome.end === 'signedOut' || !isInFront(page)) return;
      if (outcome.end === 'done')
        return navigate('highLeverage', {
          item: id === undefined ? undefined : { id },
          datas: outcome.reply,
        });
      if (outcome.end === 'unknown') return openNetworkAlert({});
      if ((outcome.failure as { status?: number }).status !== 400) return alertError(outcome.text);
      const reason = firstError(outcome.reply)?.description;
      const description = (typeof reason === 'string' ? reason : reason?.id) || refusalText(outcome.reply);
      openAlert({ type: 'HIGH_LEVERAGE_NOT_COMPATIBLE', description });
    },
  );

  return () => setChecking(true);
};
