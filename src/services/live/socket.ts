import { useEffect, useEffectEvent } from 'react';
import type { NotificationEvent, Send } from './notificationEvents';

type Listener = (event: NotificationEvent, send: Send) => unknown;

const listeners = new Set<Listener>();

/** For the connection: hands an event to the screens, with the way to answer it. */
export const deliverSocketEvent: Listener = (event, send) =>
  listeners.forEach((listener) => listener(event, send));

/** Listens to the notification socket's events while the component is mounted. */
export const useSocket = (onEvent: Listener) => {
  const handleEvent = useEffectEvent(onEvent);
  useEffect(() => {
    const listener: Listener = (event, send) => handleEvent(event, send);
    listeners.add(listener);
    return () => void listeners.delete(listener);
  }, []);
};
