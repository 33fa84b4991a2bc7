import { Router } from 'express';
import { tokens } from '../api/auth/session';
import { userRecord } from '../api/profile/user';
import type { Broker } from '../broker';
import { renewKey } from '../credentials';
import { demoAccount, liveAccount } from '../fixtures/accounts';
import { manyPositions, pastTrades } from '../fixtures/trades';
import type { Account } from '../market/account';
import { found } from './found';
import { merge } from './merge';

/** An account that the fixtures don't have starts empty. */
const newAccount = (login: string, mode: Account['mode'] = 'live') =>
  (mode === 'live' ? liveAccount : demoAccount)({ login, id: Number(login), balance: 0 });

export const clients = (broker: Broker) => {
  const clientOf = (email: unknown) => found(broker.world.findClient(email), 'Client');

  return Router()
    .patch('/users/:email', ({ params, body }, res) => {
      const client = clientOf(params.email);
      for (const [login, account] of Object.entries<Partial<Account> | null>(body.accounts ?? {})) {
        if (account) client.accounts[login] ??= newAccount(login, account.mode);
      }
      merge(client, body);
      res.json(client);
    })
    .post('/orders', ({ body: { email, login, open, closed } }, res) => {
      const { market } = broker.world;
      const account = found(clientOf(email).accounts[login], 'Account');
      if (open !== undefined) account.orders = manyPositions(account, market, open);
      if (closed !== undefined) account.history = pastTrades(account, market, closed, 1, 0.1);
      res.json({});
    })
    .post('/sessions', ({ body }, res) => {
      const client = clientOf(body.email);
      const session = broker.world.sessions.open(client);
      res.json({ tokens: tokens(session), user: userRecord(client, broker.world.market) });
    })
    .delete('/sessions/:email', ({ params }, res) => {
      broker.world.sessions.expire(clientOf(params.email));
      res.json({});
    })
    .post('/key', (_req, res) => {
      renewKey();
      res.json({});
    });
};
