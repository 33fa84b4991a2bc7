import { join } from 'node:path';
import express, { Router } from 'express';
import type { Broker } from '../broker';
import type { Client } from '../clients';
import { remember } from '../memory';
import { symbolIcon } from './symbolIcon';

/** Photos that clients have sent of themselves. */
export const avatars = remember((_client: Client) => ({ latest: undefined as Blob | undefined }));
export const avatarPath = ({ user }: Client) => `/files/uploads/avatars/${user.personal_info.user_id}`;

/** The file host. */
export const files = (broker: Broker) =>
  Router()
    .use('/files/uploads/videos', express.static(join(__dirname, 'videos')))
    .get('/files/uploads/symbol/:name.svg', ({ params }, res, next) => {
      const icon = symbolIcon(params.name);
      if (icon) res.type('svg').set('Cache-Control', 'max-age=86400').send(icon);
      else next();
    })
    .get('/files/uploads/avatars/:id', async ({ path }, res, next) => {
      const client = broker.world.clients.find((one) => avatarPath(one) === path);
      const photo = client && avatars(client).latest;
      if (photo) res.type(photo.type).send(Buffer.from(await photo.arrayBuffer()));
      else next();
    });
