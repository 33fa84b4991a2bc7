import { getGatewayForwarder } from '@/services/gateway';
import { flags } from '@/services/session/flags';
import { getAccessTokenObj } from '@/services/session/tokens';
import { store } from '@/store';
import { EMITTER_OBJECT, listenersSelector, setListener } from '@/store/polling';
import { activeAccountSelector, userSelector } from '@/store/selectors';
import { setCurrentActiveAccount } from '@/store/session';
import { type FiguresReply, toFigures } from './accountFigures';
import { removeEmitter } from './registry';

const { socket_type: mode, state_key: key } = EMITTER_OBJECT.userInfo;
const PERIOD = 1000;

/**
 * Copies the account's figures into the store every second, until the poller is taken out of the registry.
 * A call that is still on its way holds back the next.
 */
export const emitUserInfo = async () => {
  const payload = await generatePayload();
  removeEmitter(key);

  let asking = false;
  const ask = async () => {
    if (!isListed(timer)) return clearInterval(timer);
    if (asking) return;
    asking = true;
    try {
      const reply = await getGatewayForwarder<FiguresReply>(payload, [400]);
      if (isListed(timer)) storeFigures(reply?.data);
    } catch {
      // The next tick asks again.
    } finally {
      asking = false;
    }
  };
  const timer = setInterval(ask, PERIOD);
  store.dispatch(setListener(key, timer));
  void ask();
  return true;
};

/** Starts the figures anew, for a list that the user pulled down. */
export const reconnectUserInfo = async () => {
  removeEmitter(key);
  await new Promise((resolve) => setTimeout(resolve, PERIOD));
  return emitUserInfo();
};

const generatePayload = async () => {
  const tokens = await getAccessTokenObj();
  const { server, id: login } = activeAccountSelector(store.getState());
  const email = userSelector(store.getState())?.personal_info?.email;
  return { mode, token: tokens?.access_token, server, login, id: email };
};

const isListed = (timer: ReturnType<typeof setInterval>) =>
  listenersSelector(store.getState()).some((entry) => entry.interval === timer);

/** Figures of an account that the user is leaving, or has left, are out of date. */
const storeFigures = (data: FiguresReply['data']) => {
  const { id } = store.getState().authorizationReducer.idAccountChanger;
  if (!data || Number(data.login) !== Number(id) || flags.qivaOnAccountChange) return;
  store.dispatch(setCurrentActiveAccount(toFigures(data)));
};
