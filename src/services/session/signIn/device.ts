import { getIpAddress } from '@/platform/ipAddress';
import { platformName } from '@/platform/device';
import { getUserAgent } from '@/platform/userAgent';
import { getSessionId } from '@/services/installation';

/** From where a user signs in, as the server keeps it. */
export const describeDevice = async () => ({
  ip_address: await getIpAddress(),
  device_type: platformName,
  user_agent: await getUserAgent(),
  random_uuid: getSessionId(),
});
