import type { Server as HttpServer } from 'node:http';
import { Server } from 'socket.io';
import type { Broker } from './broker';
import { LOCAL } from './http/crossOrigin';

/** Where the app waits for push messages when no push service reaches it. */
const PUSH = '/push';

const EVERYONE = 'everyone';

/** The notification server. The devices of a client share a room, named by the client's e-mail address. */
export const createSockets = (server: HttpServer, broker: Broker) => {
  const io = new Server(server, { cors: { origin: LOCAL }, serveClient: false });

  for (const space of [io.of('/'), io.of(PUSH)]) {
    space.on('connection', (socket) => {
      const session = broker.world.sessions.use(socket.handshake.auth.token);
      socket.join(session ? [EVERYONE, session.client.email] : EVERYONE);
    });
  }

  return {
    /** To the devices of one client, or to all. */
    notify: (event: unknown, email = EVERYONE) => io.to(email).emit('notifications', event),
    push: (message: unknown, email = EVERYONE) => io.of(PUSH).to(email).emit('message', message),
    close: () => io.close(),
  };
};

export type Sockets = ReturnType<typeof createSockets>;
