import { SOCKET_SERVER_URL } from '@/config/settings';
import type { PushMessage } from '@/model/notifications';
import { localOrigin } from '../host';

interface Listeners {
  message: (message: PushMessage) => void;
  opened: (message: PushMessage) => void;
  link: (link: { url: string }) => void;
}

const RETRY_MS = 3000;

/** socket.io's packets, written by hand: its client would make the browser's first download larger. */
const PACKET = { open: '0', ping: '2', pong: '3', join: '40/push,', event: '42/push,' };

/**
 * The local broker's stand-in for the push service, and for the system's delivery of links. Undefined in a
 * build for real servers.
 */
export const connectLocalPush = (listeners: Listeners) => {
  if (SOCKET_SERVER_URL !== localOrigin) return;
  let socket: WebSocket;
  let retry: ReturnType<typeof setTimeout> | undefined;
  let isJoined = false;
  let token: string | undefined;

  const sendToken = () => {
    if (isJoined) socket.send(PACKET.event + JSON.stringify(['identify', token]));
  };
  const receive = (packet: string) => {
    if (packet.startsWith(PACKET.open)) socket.send(PACKET.join);
    else if (packet === PACKET.ping) socket.send(PACKET.pong);
    else if (packet.startsWith(PACKET.join)) {
      isJoined = true;
      sendToken();
    } else if (packet.startsWith(PACKET.event)) {
      const [name, content] = JSON.parse(packet.slice(PACKET.event.length));
      listeners[name as keyof Listeners](content ?? {});
    }
  };
  const connect = () => {
    socket = new WebSocket(`${localOrigin.replace(/^http/, 'ws')}/socket.io/?EIO=4&transport=websocket`);
    socket.onmessage = ({ data }) => receive(String(data));
    socket.onclose = () => {
      isJoined = false;
      retry = setTimeout(connect, RETRY_MS);
    };
  };
  connect();

  return {
    /** Subscribes this device to the messages of the access token's client; to none without a token. */
    identify: (accessToken?: string) => {
      token = accessToken;
      sendToken();
    },
    close: () => {
      clearTimeout(retry);
      isJoined = false;
      socket.onclose = null;
      socket.close();
    },
  };
};
