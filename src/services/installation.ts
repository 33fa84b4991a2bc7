import { makeid } from '@/pure/ids';
import { BRAZE_LOGS, brazeLog, getAppInstanceId } from '@/services/analytics';
import { store } from '@/store';
import { setAppInstanceId, setAppSessionId, setInitialEventTracked } from '@/store/general';

const state = () => store.getState().generalReducer;

/** The installation's id, "" until it has been generated. */
export const getSessionId = () => state().appSessionId;

export const setAppSessionInit = () => {
  if (!getSessionId()) store.dispatch(setAppSessionId(makeid(55)));
};

/** Stores the analytics service's id of this installation, which some requests carry. */
export const setAppInstanceIdStore = async () => {
  const appInstanceID = await getAppInstanceId();
  store.dispatch(setAppInstanceId({ appInstanceID }));
};

/** Reports once that the app has been installed. */
export const AppboyInitialScript = () => {
  if (state().initialEventTracked) return;
  brazeLog(BRAZE_LOGS.upgradedv3app);
  store.dispatch(setInitialEventTracked());
};
