import { join } from 'node:path';
import express, { Router } from 'express';
import type { Broker } from '../broker';
import { photoGuides } from './photoGuides';
import { pictures } from './pictures';
import { GLOW, GLOW_PATH, symbolIcon } from './symbolIcon';
import { uploads } from './uploads';

/** The file host. */
export const files = (broker: Broker) =>
  Router()
    .use('/files/uploads/videos', express.static(join(__dirname, 'videos')))
    .get('/files/uploads/symbol/:name.svg', ({ params }, res, next) => {
      const icon = symbolIcon(params.name);
      if (icon) res.type('svg').set('Cache-Control', 'max-age=86400').send(icon);
      else next();
    })
    .get(GLOW_PATH, (_req, res) => void res.type('svg').set('Cache-Control', 'max-age=86400').send(GLOW))
    .use(uploads(broker), pictures, photoGuides);
