import { isInForeground, onForegroundChange } from '@/platform/foreground';
import { dayjs, hasExpiry, SECONDS, SERVER_TIME, shiftServerTime, zoneName } from '@/pure/dates';
import { getGatewayForwarder } from '@/services/gateway';
import { repeatForAccount } from '@/services/gateway/repeatForAccount';
import { getAccessTokenObj } from '@/services/storedSession/tokens';
import { type RootState, store, useAppSelector } from '@/store';
import { accountIdSelector, loginSessionSelector } from '@/store/selectors';
import { setMetatimeResponse } from '@/store/session';

/** `metadiff` is this device's time minus the trading server's, in seconds. */
type ServerTime = { metadiff: number; metatime: string };

const now = () => dayjs().format(SECONDS);

const readClock = async () => {
  const tokens = await getAccessTokenObj();
  let clocks = '';
  // Called as the request leaves.
  const toJSON = () => {
    clocks = clocksOf(store.getState());
    return now();
  };
  const payload = { mode: 208, token: tokens?.access_token, 'data[0][servertime]': { toJSON } };
  const reply = await getGatewayForwarder<{ data?: ServerTime }>(payload, [], 'quiet');
  if (reply?.data) store.dispatch(setMetatimeResponse({ ...reply.data, clocks }));
  return reply?.data;
};

/** Fetches the clock offset of the active account's server. Until it comes, the last one stays. */
export const setupMetaTime = () => repeatForAccount(readClock);

// The traveller's phone has another time zone now.
onForegroundChange(() => {
  if (isInForeground() && loginSessionSelector(store.getState())) void setupMetaTime();
});

/** Between which clocks an offset counts: the account's server's, and this device's in its time zone. */
export const clocksOf = (state: RootState) => `${accountIdSelector(state)} ${new Date().getTimezoneOffset()}`;

/** Whether the offset is known. Until then a time that is sent could be hours off. */
export const useServerClock = () =>
  useAppSelector((state) => state.authorizationReducer.metaTimeResponse.clocks === clocksOf(state));

/** The trading server's time on this device's clock. */
export const metaToLocal = (time: string, inFormat = SERVER_TIME, outFormat = 'DD MMM YYYY | HH:mm:ss') =>
  shiftServerTime(time, offset(), inFormat, outFormat);

/** The same with its time zone, or "-" for a time that doesn't exist. */
export const localTimeText = (time?: string, format?: string) =>
  time && hasExpiry(time) ? `${metaToLocal(time, SERVER_TIME, format)} ${zoneName()}` : '-';

/** This device's time on the trading server's clock. */
export const localToMeta = (time = now(), inFormat = SECONDS, outFormat = SECONDS) =>
  shiftServerTime(time, -offset(), inFormat, outFormat);

/** To the minute, since most times have no seconds, and a few of them would move such a time to the minute before. */
const offset = () => Math.round(store.getState().authorizationReducer.metaTimeResponse.metadiff / 60) * 60;
