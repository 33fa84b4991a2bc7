import { ALERT_BOTTOM_SHEET_TYPE } from '@/config/constants';
import type { HttpFailure } from '@/model/api';
import { CONNECTION_TEXT } from '@/pure/replies';
import { reset } from '@/services/navigation';
import { clearInternalSession, leaveSession } from '@/services/session/end';
import { flags } from '@/services/session/flags';
import type { NetworkNotice } from '@/store/general';
import { behindLoader, openAlert, openMaintenanceBottomSheetAlert, openNetworkAlert } from '@/store/overlays';
import { latch } from './latch';
import { send } from './send';
import type { Call } from './types';

const pendingTransactions = new Set<{ screen: NetworkNotice['screen'] }>();

/** Marks an order or a money request as unanswered, until the returned function is called. */
export const beginTransaction = (screen: NetworkNotice['screen']) => {
  const transaction = { screen };
  pendingTransactions.add(transaction);
  return () => pendingTransactions.delete(transaction);
};

/** The server failed: back to the sign-in page. The stored session stays, for the next start. */
export const endForServerError = (call: Call) => {
  const [pending] = pendingTransactions;
  latch(call, 500, CONNECTION_TEXT);
  void leaveSession();
  // Whichever call failed, the transaction may have been executed: "try again" could duplicate it.
  if (pending) openNetworkAlert({ screen: pending.screen });
  else openAlert({ type: ALERT_BOTTOM_SHEET_TYPE.ERROR_SERVER_ALERT, description: CONNECTION_TEXT });
  reset('Login');
};

/** The service is down for maintenance: whoever is signed in is signed out, once. */
export const endForMaintenance = async (call: Call, failure: HttpFailure) => {
  latch(call, 503, failure);
  if (flags.qivaOnForceRemoveSession) return;
  if (!call.tokens) return openMaintenanceBottomSheetAlert();

  flags.qivaOnForceRemoveSession = true;
  // Bypasses `request`, which is blocked by now. Not awaited: a service that is down may never answer.
  const logout = { method: 'GET', url: '/v3/auth/logout' } as const;
  void send(logout, call.tokens).catch(() => {});
  if (await behindLoader(clearInternalSession)) {
    reset('Login');
    openMaintenanceBottomSheetAlert();
  }
  setTimeout(() => {
    flags.qivaOnForceRemoveSession = false;
  }, 1000);
};
