import { ALERT_BOTTOM_SHEET_TYPE } from '@/config/constants';
import type { HttpFailure } from '@/model/api';
import { CONNECTION_TEXT } from '@/pure/replies';
import { afterPageChange, reset } from '@/services/navigation';
import { sessionScope } from '@/services/scopes';
import { clearInternalSession, leaveSession } from '@/services/storedSession/end';
import { store } from '@/store';
import { openAlert, openMaintenanceBottomSheetAlert } from '@/store/overlays';
import { reportForcedEnd } from './report';
import { send } from './send';
import type { Call } from './types';
import { captureUnanswered } from './unanswered';

/** The server failed: back to the sign-in page. The stored session stays, for the next start. */
export const endForServerError = (call: Call, failure: HttpFailure) => {
  const tellUnanswered = captureUnanswered();
  reportForcedEnd(call, 500, CONNECTION_TEXT);
  // A visitor has no session to leave, and is led to the sign-in only from the page that made the call.
  if (!store.getState().authorizationReducer.user && !call.isHere()) return;
  leaveSession();
  // This alert says "try again", which could send an unanswered transaction twice.
  if (!tellUnanswered())
    openAlert({ type: ALERT_BOTTOM_SHEET_TYPE.ERROR_SERVER_ALERT, description: CONNECTION_TEXT });
  failure.isShown = true;
  const ended = sessionScope.current();
  afterPageChange(() => ended === sessionScope.current() && sessionScope.begin(true));
  reset('Login');
};

/** The service is down for maintenance: a signed-in user is signed out. */
export const endForMaintenance = async (call: Call, failure: HttpFailure) => {
  reportForcedEnd(call, 503, failure);
  if (!call.tokens) return openMaintenanceBottomSheetAlert();

  const tellUnanswered = captureUnanswered();
  // Bypasses `request`, which sends nothing while a session ends. Not awaited: the answer may never come.
  const logout = { method: 'GET', url: '/v3/auth/logout' } as const;
  void send(logout, call.tokens).catch(() => {});
  // Before the teardown, or the page would go on sending requests with tokens that are no longer valid.
  reset('Login');
  if (await clearInternalSession()) {
    openMaintenanceBottomSheetAlert();
    tellUnanswered();
  }
};
