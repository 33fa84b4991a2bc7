import { FIREBASE_URL } from '@/config/settings';
import type { Fields } from '@/model/api';
import { installationId } from '../installation';
import { createOutbox } from './outbox';
import { firebaseSdk } from './sdks';

/** The mobile analytics service, by its measurement protocol. The app's id is in the address's query. */
const enqueue = createOutbox<{ name: string; params: Fields; timestamp_micros: number }>({
  address: FIREBASE_URL,
  pack: async (events) => ({ app_instance_id: await installationId(), events }),
});

export const logEvent = (name: string, params: Fields) =>
  firebaseSdk
    ? firebaseSdk.log(name, params)
    : enqueue({ name, params, timestamp_micros: Date.now() * 1000 });

/** The service's id for this installation. */
export const getAppInstanceId = firebaseSdk?.instanceId ?? installationId;
