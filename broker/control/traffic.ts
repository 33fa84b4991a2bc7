import { Router } from 'express';
import type { Broker } from '../broker';

export const traffic = (broker: Broker) =>
  Router()
    .post('/replies', ({ body }, res) => {
      broker.replies.push({ times: 1, ...body });
      res.json({});
    })
    .get('/requests', (_req, res) => {
      res.json(broker.requests);
    })
    .delete('/requests', (_req, res) => {
      broker.requests = [];
      res.json({});
    })
    .get('/invalid-requests', (_req, res) => {
      res.json(broker.invalidRequests);
    })
    .get('/events', (_req, res) => {
      res.json(broker.reports);
    });
