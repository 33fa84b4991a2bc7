import { randomUUID } from 'node:crypto';
import { Router } from 'express';
import type { Broker } from '../broker';
import { remember } from '../memory';
import type { World } from '../world';

const stored = remember((_world: World) => new Map<string, File>());

/** Keeps a file until the next reset and gives the path at which it is served. */
export const keepUpload = (world: World, file: File) => {
  const key = randomUUID();
  stored(world).set(key, file);
  return `/files/uploads/clients/${key}/${encodeURIComponent(file.name || 'file')}`;
};

export const uploads = (broker: Broker) =>
  Router().get('/files/uploads/clients/:key/:name', async ({ params }, res, next) => {
    const file = stored(broker.world).get(params.key);
    if (!file) return next();
    // The app has the same origin: an uploaded page or SVG must not run scripts there.
    res.set({ 'Content-Security-Policy': 'sandbox', 'X-Content-Type-Options': 'nosniff' });
    res.type(file.type || 'bin').send(Buffer.from(await file.arrayBuffer()));
  });
