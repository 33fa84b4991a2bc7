import { appVersion, osVersion, platformName } from '@/platform/device';
import { setBrazeUser } from '@/services/analytics';
import { createTrid, setFcmToServer } from '@/services/api/user';
import { store } from '@/store';
import { brazeTrIdSelector, notificationTokenSelector, userSelector } from '@/store/selectors';
import { setUserTrId } from '@/store/session';

/** The user's encrypted id for analytics and messaging. Undefined while signed out. */
export const createUserTrid = async () => {
  const state = store.getState();
  const user_id = userSelector(state).personal_info?.user_id;
  if (!user_id) return undefined;
  const id = brazeTrIdSelector(state) || (await createTrid({ user_id }))?.data?.id;
  if (!id) return undefined;
  setBrazeUser(id);
  store.dispatch(setUserTrId(id));
  return id;
};

/** Registers the push token with the server, in the background. */
export const setFcmToken = () => {
  const { fcm } = notificationTokenSelector(store.getState());
  if (!fcm) return;
  const platform = platformName === 'ios' ? 'iOS' : 'Android';
  const device = { app_version: appVersion, os_version: String(osVersion), platform };
  setFcmToServer({ fcm_token: fcm, ...device }).catch(() => {});
};
