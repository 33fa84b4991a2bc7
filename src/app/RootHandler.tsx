import { useEffect, useEffectEvent, useState } from 'react';
import { isInForeground, onForegroundChange } from '@/platform/foreground';
import { getStatusToken } from '@/services/api/auth';
import { useDidUpdateEffect, useInterval } from '@/services/hooks';
import { validateCurrentSession } from '@/services/session';
import { useAppSelector } from '@/store';
import { loginSessionSelector } from '@/store/selectors';

const CHECK_INTERVAL_MS = 5000;
const EXPIRY_MARGIN_S = 300;

/** What is known of a session's expiry ends with it. */
export const RootHandler = () => useAppSelector(loginSessionSelector) && <ExpiryWatch />;

/**
 * Checks the session with the server when it is about to expire; that call's reply signs the user out if need be. The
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
