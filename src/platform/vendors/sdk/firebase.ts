import { getAnalytics, getAppInstanceId, logEvent } from '@react-native-firebase/analytics';
import type { Fields } from '@/model/api';
import { ignoreErrors } from './ignoreErrors';

export const log = ignoreErrors((name: string, params: Fields) => logEvent(getAnalytics(), name, params));

/** Empty while the service has none. */
export const instanceId = async () => (await getAppInstanceId(getAnalytics()).catch(() => null)) ?? '';
