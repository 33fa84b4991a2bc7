import { ALERT_BOTTOM_SHEET_TYPE } from '@/config/constants';
import type { HttpFailure } from '@/model/api';
import { CONNECTION_TEXT } from '@/pure/replies';
import { reset } from '@/services/navigation';
import { clearInternalSession, leaveSession } from '@/services/session/end';
import { flags } from '@/services/session/flags';
import { hideLoader, openAlert, openMaintenanceBottomSheetAlert, showLoader } from '@/store/overlays';
import { latch } from './latch';
import { send } from './send';
import type { Call } from './types';

/** The server failed: back to the sign-in page. The stored session stays, for the next start. */
export const endForServerError = (call: Call) => {
  latch(call, 500, CONNECTION_TEXT);
  void leaveSession();
  openAlert({ type: ALERT_BOTTOM_SHEET_TYPE.ERROR_SERVER_ALERT, description: CONNECTION_TEXT });
  reset('Login');
};

/** The service is down for maintenance: whoever is signed in is signed out, once. */
export const endForMaintenance = async (call: Call, failure: HttpFailure) => {
  latch(call, 503, failure);
  if (flags.qivaOnForceRemoveSession) return;
  if (!call.tokens) return openMaintenanceBottomSheetAlert();

  flags.qivaOnForceRemoveSession = true;
  showLoader();
  // Bypasses `request`, which sends nothing by now. Nobody waits for it: a service that is down may never answer.
  const logout = { method: 'GET', url: '/v3/auth/logout', xhrLogic: ['timeout'] } as const;
  void send(logout, call.tokens).catch(() => {});
  if (await clearInternalSession()) {
    reset('Login');
    openMaintenanceBottomSheetAlert();
  }
  hideLoader();
  setTimeout(() => {
    flags.qivaOnForceRemoveSession = false;
  }, 1000);
};
