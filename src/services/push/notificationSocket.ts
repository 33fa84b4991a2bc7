import { useEffect, useEffectEvent } from 'react';
import { io, type Socket } from 'socket.io-client';
import { SOCKET_SERVER_URL } from '@/config/settings';
import { onSessionEnd } from '@/services/storedSession/end';
import { getAccessTokenObj, onTokensStored } from '@/services/storedSession/tokens';
import { useAppSelector } from '@/store';
import { loginSessionSelector } from '@/store/selectors';
import { listnerFromSocket, type NotificationEvent } from './notificationEvents';

const CHANNEL = 'notifications';
const MAX_UNHANDLED = 50;

let socket: Socket | undefined;
let handler: ((event: NotificationEvent) => void) | undefined;
/** The server answers "join" with the pending events, which can come before Home has mounted. */
let unhandled: NotificationEvent[] = [];

const receive = (event?: NotificationEvent) => {
  if (!event) return;
  if (handler) handler(event);
  else unhandled = [...unhandled, event].slice(-MAX_UNHANDLED);
};

const connect = () => {
  if (socket) return;
  socket = io(SOCKET_SERVER_URL, {
    transports: ['websocket'],
    query: { type: 'client' },
    auth: (send) => void getAccessTokenObj().then((tokens) => send({ token: tokens?.access_token })),
    reconnectionAttempts: Infinity,
    forceNew: true,
  });
  socket.on(CHANNEL, receive);
  socket.emit(CHANNEL, 'join');
};

const disconnect = () => {
  socket?.off(CHANNEL).disconnect();
  socket = undefined;
};

const refreshConnection = () => {
  if (!socket) return;
  disconnect();
  connect();
};

const sendMessage = (event: string, message: string, extra?: object) =>
  void socket?.emit(event, message, ...(extra ? [extra] : []));

onTokensStored(refreshConnection);
onSessionEnd(() => {
  disconnect();
  unhandled = [];
});

/** Opens the session's one connection to the notification server. It lasts until the session ends. */
export const useSocket = () => {
  const isSignedIn = useAppSelector(loginSessionSelector);
  useEffect(() => {
    if (isSignedIn) connect();
  }, [isSignedIn]);
};

/** Handles the server's events, for Home. `reload` runs when a new demo account is ready. */
export const useNotificationEvents = (reload: () => unknown) => {
  useSocket();
  const handle = useEffectEvent((event: NotificationEvent) => {
    // A failed request has been reported where it was made.
    listnerFromSocket(event, sendMessage, reload).catch(() => {});
  });
  useEffect(() => {
    const own = (event: NotificationEvent) => handle(event);
    handler = own;
    unhandled.splice(0).forEach(own);
    return () => {
      if (handler === own) handler = undefined;
    };
  }, []);
};
