import { isInForeground, onForegroundChange } from '@/platform/foreground';
import { dayjs, isTimeGiven, SECONDS, SERVER_TIME, shiftServerTime, zoneName } from '@/pure/dates';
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
  // `JSON.stringify` calls this as the request is sent, so that it carries the time of that moment.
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

// While the app was in the background, the phone may have moved to another time zone.
onForegroundChange(() => {
  if (isInForeground() && loginSessionSelector(store.getState())) void setupMetaTime();
});

/** Names the clocks that an offset is between: the account server's, and this device's in its time zone. */
export const clocksOf = (state: RootState) => `${accountIdSelector(state)} ${new Date().getTimezoneOffset()}`;

/** Whether the offset is known. Until then a time that is sent could be hours off. */
export const useServerClock = () =>
  useAppSelector((state) => state.authorizationReducer.metaTimeResponse.clocks === clocksOf(state));

/** Converts a time of the trading server to this device's. */
export const metaToLocal = (time: string, inFormat = SERVER_TIME, outFormat = 'DD MMM YYYY | HH:mm:ss') =>
  shiftServerTime(time, offset(), inFormat, outFormat);

/** `metaToLocal` with the time zone, or "-" for a time that the server left empty. */
export const localTimeText = (time?: string, format?: string) =>
  time && isTimeGiven(time) ? `${metaToLocal(time, SERVER_TIME, format)} ${zoneName()}` : '-';

/** Converts a time of this device to the trading server's. */
export const localToMeta = (time = now(), inFormat = SECONDS, outFormat = SECONDS) =>
  shiftServerTime(time, -offset(), inFormat, outFormat);

/** Rounded to minutes: most times have no seconds, and a few extra ones could move them by a whole minute. */
const offset = () => Math.round(store.getState().authorizationReducer.metaTimeResponse.metadiff / 60) * 60;
