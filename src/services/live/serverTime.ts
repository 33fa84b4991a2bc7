import { dayjs, SECONDS, SERVER_TIME, shiftServerTime } from '@/pure/dates';
import { getGatewayForwarder } from '@/services/gateway';
import { accountScope } from '@/services/session/scopes';
import { getAccessTokenObj } from '@/services/session/secrets/tokens';
import { store } from '@/store';
import { setMetatimeResponse } from '@/store/session';

/** `metadiff` is this device's time minus the trading server's, in seconds. */
type ServerTime = { metadiff: number; metatime: string };

const now = () => dayjs().format(SECONDS);

const getMetaDiff = async () => {
  const tokens = await getAccessTokenObj();
  const payload = { mode: 208, token: tokens?.access_token, 'data[0][servertime]': now() };
  const reply = await getGatewayForwarder<{ data?: ServerTime }>(payload, [400]);
  return reply?.data;
};

/**
 * Fetches the clock offset of the active account's server. A failure keeps the last offset, and a reply after an
 * account switch is dropped.
 */
export const setupMetaTime = async () => {
  const answer = await accountScope.run(getMetaDiff).catch(() => undefined);
  if (answer) store.dispatch(setMetatimeResponse(answer));
  return answer;
};

/** The trading server's time on this device's clock. */
export const metaToLocal = (time: string, inFormat = SERVER_TIME, outFormat = 'DD MMM YYYY | HH:mm:ss') =>
  shiftServerTime(time, offset(), inFormat, outFormat);

/** This device's time on the trading server's clock. */
export const localToMeta = (time = now(), inFormat = SECONDS, outFormat = SECONDS) =>
  shiftServerTime(time, -offset(), inFormat, outFormat);

const offset = () => store.getState().authorizationReducer.metaTimeResponse.metadiff;
