import type { Server as HttpServer } from 'node:http';
import { Server } from 'socket.io';
import { regenerateDemo } from './api/accounts/regeneration';
import type { Broker } from './broker';
import { isOwnPage, LOCAL } from './http/crossOrigin';
import { sendUndelivered, undelivered } from './inbox';

/** The socket namespace that stands in for the push service. */
const PUSH = '/push';

const EVERYONE = 'everyone';

/** The notification server. The devices of a client share a room, named by the client's e-mail address. */
export const createSockets = (server: HttpServer, broker: Broker) => {
  const io = new Server(server, {
    cors: { origin: LOCAL },
    allowRequest: ({ headers }, answer) => answer(null, isOwnPage(headers)),
    serveClient: false,
  });

  for (const space of [io.of('/'), io.of(PUSH)]) {
    space.on('connection', (socket) => {
      const session = broker.world.sessions.use(socket.handshake.auth.token);
      socket.join(session ? [EVERYONE, session.client.email] : EVERYONE);
    });
  }

  io.of(PUSH).on('connection', (socket) => {
    socket.on('identify', (token: unknown) => {
      for (const { email } of broker.world.clients) socket.leave(email);
      const email = broker.world.sessions.of(token)?.client.email;
      if (email) socket.join(email);
    });
    if (broker.launch) socket.emit(...broker.launch);
    broker.launch = undefined;
  });

  io.on('connection', (socket) => {
    const { auth, query } = socket.handshake;
    if (query.type !== 'client') return;
    socket.on('notifications', (message: unknown, details?: { unique_id?: unknown }) => {
      const { world } = broker;
      const client = world.sessions.use(auth.token)?.client;
      if (!client) return;
      if (message === 'join') sendUndelivered(world, client);
      if (message === 'mark-as-sent') undelivered(client).delete(String(details?.unique_id));
      if (message === 'join' || message === 'regenerate-demo-account') regenerateDemo(world, client);
    });
  });

  return {
    /** To the devices of one client, or to all. */
    notify: (event: unknown, email = EVERYONE) => io.to(email).emit('notifications', event),
    push: (message: unknown, email = EVERYONE) => io.of(PUSH).to(email).emit('message', message),
    /** Delivers a link or a tapped push to the running app, or else to the next one that starts. */
    open: (event: 'link' | 'opened', content: unknown, email = EVERYONE) => {
      if (io.of(PUSH).sockets.size === 0) broker.launch = [event, content];
      else io.of(PUSH).to(email).emit(event, content);
    },
    close: () => io.close(),
  };
};

export type Sockets = ReturnType<typeof createSockets>;
