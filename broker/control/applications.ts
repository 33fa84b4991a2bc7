import { Router } from 'express';
import { z } from 'zod';
import { FULL_DOCUMENTS } from '../api/ekyc/documents';
import { askForBankData, askForPhotos } from '../api/ekyc/feedback';
import { pendingVerification } from '../api/ekyc/verification';
import { askForReferralPhotos, PHOTOS } from '../api/referral/application';
import type { Broker } from '../broker';
import { oneOf, parse, text } from '../http/fields';
import { found } from './found';

const FIELDS = { email: text, documents: z.array(oneOf(...FULL_DOCUMENTS, 'ktp_orang_tua_wali')).optional() };

export const applications = (broker: Broker) =>
  Router()
    .post('/feedback', ({ body, protocol, headers }, res) => {
      const { world } = broker;
      const { email, documents } = parse(FIELDS, body);
      const client = found(world.findClient(email), 'Client');
      const verification = found(pendingVerification(client), 'Application under review');
      const { id, feedback } = documents
        ? askForPhotos(world, client, verification, `${protocol}://${headers.host}`, documents)
        : askForBankData(world, client, verification);
      res.json({ id, ...feedback });
    })
    .post('/referral-feedback', ({ body }, res) => {
      const { email, documents } = parse({ email: text, documents: z.array(oneOf(...PHOTOS)) }, body);
      const client = found(broker.world.findClient(email), 'Client');
      const { id, feedback } = askForReferralPhotos(broker.world, client, documents);
      res.json({ id, ...feedback });
    });
