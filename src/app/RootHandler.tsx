import { useEffect, useEffectEvent, useState } from 'react';
import { isInForeground, onForegroundChange } from '@/platform/foreground';
import { getStatusToken } from '@/services/api/auth';
import { useDidUpdateEffect, useInterval } from '@/services/hooks';
import { validateCurrentSession } from '@/services/session';
import { useAppSelector } from '@/store';
import { loginSessionSelector } from '@/store/selectors';

const CHECK_INTERVAL_MS = 5000;
const EXPIRY_MARGIN_S = 300;

/** Mounts the watch anew for each session, so that nothing is known of a former session's expiry. */
export const RootHandler = () => useAppSelector(loginSessionSelector) && <ExpiryWatch />;

/**
 * Asks the server about a session that is about to expire: if it has ended, the reply signs the user out. The
 * expiry time is read whenever the app returns to the foreground.
 */
const ExpiryWatch = () => {
  const [expiry, setExpiry] = useState<number>();
  const [isNear, setNear] = useState(false);

  const validate = async () => {
    const reply = await validateCurrentSession();
    if (reply) setExpiry(reply.data?.expires_at);
  };

  useInterval(() => {
    if (expiry && Math.abs(expiry - Math.floor(Date.now() / 1000)) < EXPIRY_MARGIN_S) setNear(true);
  }, CHECK_INTERVAL_MS);

  useDidUpdateEffect(() => {
    if (!isNear) return;
    void getStatusToken()
      .then((status) => status && validate())
      .catch(() => {})
      .then(() => setNear(false));
  }, [isNear]);

  const onForeground = useEffectEvent(() => {
    if (isInForeground()) void validate();
  });
  useEffect(() => onForegroundChange(() => onForeground()), []);

  return null;
};
