import { createServer } from 'node:http';
import type { AddressInfo } from 'node:net';
import express, { type ErrorRequestHandler } from 'express';
import { api } from './api';
import { academyPages } from './api/content/academy';
import { ebookFiles } from './api/content/ebooks';
import { publicWeb } from './api/rewards/events';
import { sales } from './api/ekyc/optionLists';
import { type Broker, createBroker } from './broker';
import { chartPage } from './chart';
import { control } from './control';
import { gateway } from './gateway';
import { appFiles } from './http/appFiles';
import { readBody } from './http/body';
import { crossOrigin } from './http/crossOrigin';
import { InvalidRequest } from './http/fields';
import { journal, keep } from './http/journal';
import { serve } from './http/operations';
import { reports } from './http/reports';
import { scripted } from './http/scripted';
import type { Mail } from './mails';
import { pages } from './pages';
import { depositPages } from './pages/deposits';
import { campaignPages } from './pages/campaigns';
import { charts } from './pages/charts';
import { partnerPages } from './pages/partners';
import { files } from './pages/files';
import { gauges } from './pages/gauges';
import { Refusal } from './refusal';
import { createSockets } from './sockets';
import { updateService } from './updates';

interface Options {
  /** 0 takes any free port. */
  port?: number;
  host?: string;
  /** The folder of the exported app, served at the root. */
  appDir?: string;
  /** Prices are the same for the same seed. */
  seed?: number;
  /** The time from one price to the next, in ms. */
  pace?: number;
  onMail?: (mail: Mail) => void;
}

/** Starts every server that the app talks to, under one address. */
export const startBroker = async ({
  port = 0,
  host = '127.0.0.1',
  appDir,
  seed = 1,
  pace = 250,
  onMail,
}: Options = {}) => {
  const broker: Broker = createBroker(seed, (client, event) => sockets.notify(event, client.email), {
    push: (client, message) => sockets.push(message, client.email),
    mail: onMail,
  });
  const app = express().disable('x-powered-by');
  const server = createServer(app);
  const sockets = createSockets(server, broker);

  app.use(crossOrigin);
  if (appDir) app.use(appFiles(appDir));
  app.use(readBody, control(broker, sockets), journal(broker), scripted(broker));
  app.use(serve(broker, '/api', ...api), serve(broker, '/sales', sales), serve(broker, '/gateway', gateway));
  app.use(serve(broker, '/backoffice', publicWeb));
  app.use(
    updateService(broker),
    reports(broker),
    files(broker),
    charts(broker),
    chartPage(broker),
    gauges,
    pages,
  );
  app.use(campaignPages(broker), depositPages(broker), partnerPages(broker));
  app.use(academyPages(broker), ebookFiles);
  app.use(() => {
    throw new Refusal('Halaman tidak ditemukan.', {}, 404);
  });
  app.use(sendRefusal(broker));

  await new Promise<void>((resolve, reject) => {
    server.once('error', reject).listen(port, host, resolve);
  });
  const timer = setInterval(() => broker.world.tick(pace / 1000), pace);

  return {
    origin: `http://${host}:${(server.address() as AddressInfo).port}`,
    close: async () => {
      clearInterval(timer);
      server.closeAllConnections();
      await sockets.close();
    },
  };
};

const sendRefusal =
  (broker: Broker): ErrorRequestHandler =>
  (error, req, res, next) => {
    if (error instanceof InvalidRequest)
      keep(broker.invalidRequests, `${req.method} ${req.path}: ${error.message}`);
    if (error instanceof Refusal) res.status(error.status).json(error.body);
    else next(error);
  };
