import { Router } from 'express';
import type { Broker } from '../broker';
import { keep } from './journal';
import { readReportItem } from './reportItem';

/** Unwraps reports, which come singly, in lists, or in lists inside an envelope. */
const itemsOf = (body: unknown): unknown[] => {
  if (Array.isArray(body)) return body;
  const { events } = body as { events?: unknown };
  return Array.isArray(events) ? events : [body];
};

/**
 * The outside services: analytics, attribution, messaging, error reports. They record reports and serve
 * content cards.
 */
export const reports = (broker: Broker) =>
  Router()
    .post('/services/messaging/cards', (_req, res) => {
      res.json({ cards: broker.cards });
    })
    .post('/services/:service{/*rest}', ({ params, body }, res) => {
      const time = new Date().toISOString();
      for (const item of itemsOf(body))
        keep(broker.reports, { time, service: params.service, ...readReportItem(item) });
      res.json({});
    });
