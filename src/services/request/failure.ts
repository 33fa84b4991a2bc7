import { ALERT_BOTTOM_SHEET_TYPE } from '@/config/constants';
import type { ApiReply, HttpFailure } from '@/model/api';
import { CONNECTION_TEXT, refusalText } from '@/pure/replies';
import { flags } from '@/services/session/flags';
import { store } from '@/store';
import { setLastNetworkStatus } from '@/store/network';
import { openAlert } from '@/store/overlays';
import { endExpiredSession } from './expired';
import { endForMaintenance, endForServerError } from './outage';
import { reportRefusal } from './report';
import type { Call } from './types';

/**
 * Handles a failed call centrally, then rethrows the failure. Resolves without a value instead when
 * the user has been led to a sign-in page, or the session of the call has ended before.
 */
export const settleFailure = async (call: Call, failure: HttpFailure): Promise<undefined> => {
  const { status, data } = failure;
  if (flags.qivaOnLogout) throw failure;
  if (call.session.isOver()) return undefined;

  // A body can end the session under any HTTP status. All requests are blocked from then on, so the user has to be
  // signed out.
  const isOver = data?.error_code === 401;
  if (isOver) store.dispatch(setLastNetworkStatus(401));
  const isSignedIn = store.getState().authorizationReducer.user !== null;

  const { handles, handleError } = call.options;
  const isCentral = handleError !== 'manual';
  const isHandled = handles?.includes(status);

  if (isCentral && status === 503) void endForMaintenance(call, failure);
  else if (isCentral && status === 500) endForServerError(call);
  else if ((isCentral && status === 401 && !isHandled) || (isOver && isSignedIn)) {
    if (await endExpiredSession(call, data)) return undefined;
  } else if (isCentral && status === 400 && handleError !== 'quiet') {
    if (isHandled) reportHandled(call, data);
    else showRefusal(call, data);
  }
  throw failure;
};

const reportHandled = (call: Call, data?: ApiReply) => {
  if (data?.error === '1' && data.errors) reportRefusal(call, data.errors);
};

const showRefusal = (call: Call, data?: ApiReply) => {
  const text = refusalText(data);
  if (text) reportRefusal(call, text);
  openAlert({ type: ALERT_BOTTOM_SHEET_TYPE.ERROR_ALERT, description: text || CONNECTION_TEXT });
};
