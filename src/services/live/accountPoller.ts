import { wait } from '@/platform/wait';
import { getGatewayForwarder } from '@/services/gateway';
import { getAccessTokenObj } from '@/services/storedSession/tokens';
import { store } from '@/store';
import { EMITTER_OBJECT, listenersSelector, setListener } from '@/store/polling';
import { activeAccountSelector, userSelector } from '@/store/selectors';
import { setCurrentActiveAccount } from '@/store/session';
import { type FiguresReply, toFigures } from './accountFigures';
import { removeEmitter } from './registry';

const { socket_type: mode, state_key: key } = EMITTER_OBJECT.userInfo;
const POLL_INTERVAL_MS = 1000;

/**
 * Restarts the account figures' poller, for pull-to-refresh: from now on they are copied into the
 * store every second, until the poller is taken out of the registry. Resolves at the first request.
 */
export const reconnectUserInfo = async () => {
  removeEmitter(key);
  let isPending = false;
  const timer = setInterval(async () => {
    if (!isListed(timer)) return clearInterval(timer);
    if (isPending) return;
    isPending = true;
    const reply = await getFigures().catch(() => undefined);
    isPending = false;
    if (isListed(timer)) storeFigures(reply?.data);
  }, POLL_INTERVAL_MS);
  store.dispatch(setListener(key, timer));
  await wait(POLL_INTERVAL_MS);
  return true;
};

const getFigures = async () => {
  const tokens = await getAccessTokenObj();
  const { server, id: login } = activeAccountSelector(store.getState());
  const email = userSelector(store.getState()).personal_info?.email;
  const payload = { mode, token: tokens?.access_token, server, login, id: email };
  return getGatewayForwarder<FiguresReply>(payload, [], 'quiet');
};

const isListed = (timer: ReturnType<typeof setInterval>) =>
  listenersSelector(store.getState()).some((entry) => entry.interval === timer);

const storeFigures = (data: FiguresReply['data']) => {
  if (Number(data?.login) === Number(activeAccountSelector(store.getState()).id))
    store.dispatch(setCurrentActiveAccount(toFigures(data!)));
};
