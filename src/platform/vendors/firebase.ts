import { FIREBASE_URL } from '@/config/settings';
import type { Fields } from '@/model/api';
import { installationId } from '../installation';
import { createOutbox } from './outbox';
import { firebaseSdk } from './sdks';

/** The mobile analytics service, as its measurement protocol wants it. The address names the app in its query. */
const enqueue = createOutbox<{ name: string; params: Fields; timestamp_micros: number }>({
  address: FIREBASE_URL,
  pack: async (events) => ({ app_instance_id: await installationId(), events }),
});

export const logEvent = (name: string, params: Fields) =>
  firebaseSdk
    ? firebaseSdk.log(name, params)
    : enqueue({ name, params, timestamp_micros: Date.now() * 1000 });

/** The service's name for this installation. */
export const getAppInstanceId = firebaseSdk?.instanceId ?? installationId;
