import { brazeLog, getAppInstanceId } from '@/services/analytics';
import { store } from '@/store';
import { setAppInstanceId, setInitialEventTracked } from '@/store/general';

const state = () => store.getState().generalReducer;

/** Tells this installation from others, "" until it has been made. */
export const getSessionId = () => state().appSessionId;

/** Some requests name the analytics service's id of this installation. */
export const setAppInstanceIdStore = async () => {
  const appInstanceID = await getAppInstanceId();
  store.dispatch(setAppInstanceId({ appInstanceID }));
};

/** Reports the installation itself, once. */
export const AppboyInitialScript = () => {
  if (state().initialEventTracked) return;
  brazeLog('upgradedv3app');
  store.dispatch(setInitialEventTracked());
};
