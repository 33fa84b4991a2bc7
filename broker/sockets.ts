import type { Server as HttpServer } from 'node:http';
import { Server } from 'socket.io';
import type { Broker } from './broker';

/** Where the app waits for push messages when no push service reaches it. */
const PUSH = '/push';

const everyone = 'everyone';

/** The notification server. Each client's devices share a room named by the client's e-mail address. */
export const createSockets = (server: HttpServer, broker: Broker) => {
  const io = new Server(server, { cors: { origin: true }, serveClient: false });

  const roomOf = (token: unknown) => broker.world.sessions.use(token)?.client.email ?? [];

  io.on('connection', (socket) => {
    socket.on('notifications', (message: unknown) => {
      if (message === 'join') socket.join([everyone, ...[roomOf(socket.handshake.auth.token)].flat()]);
    });
  });
  io.of(PUSH).on('connection', (socket) => {
    socket.join([everyone, ...[roomOf(socket.handshake.auth.token)].flat()]);
  });

  return {
    /** To the devices of one client, or to all. */
    notify: (event: unknown, email = everyone) => io.to(email).emit('notifications', event),
    push: (message: unknown, email = everyone) => io.of(PUSH).to(email).emit('message', message),
    close: () => io.close(),
  };
};

export type Sockets = ReturnType<typeof createSockets>;
