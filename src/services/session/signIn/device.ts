import { getIpAddress } from '@/platform/ipAddress';
import { platformName } from '@/platform/device';
import { getUserAgent } from '@/platform/userAgent';
import { getSessionId } from '@/services/installation';

/** The device details that the server records with a sign-in. */
export const describeDevice = async () => ({
  ip_address: await getIpAddress(),
  device_type: platformName,
  user_agent: await getUserAgent(),
  random_uuid: getSessionId(),
});
