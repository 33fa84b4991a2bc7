import { uptime } from '@/platform/uptime';
import { wait } from '@/platform/wait';
import { store } from '@/store';
import { EMITTER_OBJECT, setListener } from '@/store/polling';
import { accountIdSelector } from '@/store/selectors';
import { setCurrentActiveAccount } from '@/store/session';
import { type FiguresReply, toFigures } from './accountFigures';
import { poll } from './poll';
import { removeEmitter } from './registry';

const { socket_type: mode, state_key: key } = EMITTER_OBJECT.userInfo;
const PAUSE_MS = 1000;

/**
 * For pull-to-refresh: restarts the poller that copies the account figures into the store every second, after
 * a short pause. It runs until `removeEmitter` or the session's end stops it.
 */
export const reconnectUserInfo = async () => {
  removeEmitter(key);
  const start = uptime() + PAUSE_MS;
  const payload = () => (uptime() < start ? undefined : { mode, identify: true });
  store.dispatch(setListener(key, poll(payload, storeFigures)));
  await wait(PAUSE_MS);
  return true;
};

const storeFigures = ({ data }: FiguresReply) => {
  if (data && Number(data.login) === Number(accountIdSelector(store.getState())))
    store.dispatch(setCurrentActiveAccount(toFigures(data)));
};
