import { randomUUID } from 'node:crypto';
import { setTimeout as pause } from 'node:timers/promises';
import { Router } from 'express';
import { z } from 'zod';
import type { Broker } from './broker';
import { parse } from './http/fields';
import { remember } from './memory';
import { Refusal } from './refusal';

interface Package {
  id: string;
  size: number;
  seconds: number;
  /** The fraction at which every download breaks off. */
  breaksAt?: number;
}

const PIECES = 20;

const published = remember((_world: Broker['world']): { update?: Package } => ({}));

export const publishUpdate = (broker: Broker, body: object) => {
  const {
    size,
    seconds = 2,
    breaksAt,
  } = parse(
    {
      size: z.number().int().positive().optional(),
      seconds: z.number().min(0).optional(),
      breaksAt: z.number().min(0).lt(1).optional(),
    },
    body,
  );
  published(broker.world).update = size ? { id: randomUUID(), size, seconds, breaksAt } : undefined;
};

/** The stand-in for the over-the-air update service. A package has a size and a pace, but no content. */
export const updateService = (broker: Broker) =>
  Router()
    .post('/services/updates/check', ({ body }, res) => {
      const { running } = parse({ running: z.string().nullable() }, body);
      const { update } = published(broker.world);
      res.json({ update: update && update.id !== running ? { id: update.id, size: update.size } : null });
    })
    .post('/services/updates/download', async ({ body }, res) => {
      const { id, from } = parse({ id: z.string(), from: z.number().int().min(0) }, body);
      const { update } = published(broker.world);
      if (update?.id !== id) throw new Refusal('No such package.', {}, 404);
      const { size, seconds, breaksAt = 1 } = update;
      if (from >= size * breaksAt) throw new Refusal('The download broke off.', {}, 503);
      await pause((seconds * 1000) / PIECES, undefined, { ref: false });
      res.json({ bytes: Math.min(Math.ceil(size / PIECES), size - from) });
    });
