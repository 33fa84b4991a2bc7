import type { ApiReply, HttpFailure } from '@/model/api';
import { CONNECTION_TEXT, refusalText } from '@/pure/replies';
import { flags } from '@/services/storedSession/flags';
import { store } from '@/store';
import { alertError } from '@/store/overlays';
import { endExpiredSession } from './expired';
import { endForMaintenance, endForServerError } from './outage';
import { reportRefusal } from './report';
import type { Call } from './types';

/**
 * Handles a failed call centrally, then rethrows the failure. After the session's end, only calls with
 * `outlivesSession` still reject with it.
 */
export const settleFailure = async (call: Call, failure: HttpFailure): Promise<never> => {
  const { status, data } = failure;
  if (flags.qivaOnLogout) throw failure;
  if (call.session.isOver()) throw failure;

  // A body can end the session under any HTTP status.
  const isOver = data?.error_code === 401 && store.getState().authorizationReducer.user !== null;

  const { handles, handleError } = call.options;
  const isCentral = handleError !== 'manual';
  const isHandled = handles?.includes(status);

  if (isCentral && status === 503) void endForMaintenance(call, failure);
  else if (isCentral && status === 500) endForServerError(call, failure);
  else if ((isCentral && status === 401 && !isHandled) || isOver) await endExpiredSession(call, data);
  else if (isCentral && status === 400 && handleError !== 'quiet') {
    if (isHandled) reportHandled(call, data);
    else showRefusal(call, failure);
  }
  throw failure;
};

const reportHandled = (call: Call, data?: ApiReply) => {
  if (data?.error === '1' && data.errors) reportRefusal(call, data.errors);
};

const showRefusal = (call: Call, failure: HttpFailure) => {
  const text = refusalText(failure.data);
  if (text) reportRefusal(call, text);
  alertError(text || CONNECTION_TEXT);
  failure.isShown = true;
};
