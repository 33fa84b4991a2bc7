import { get } from 'node:http';
import { io } from 'socket.io-client';
import { withBroker } from '../testing';

const { call, signIn, origin } = withBroker();

it('changes a client until the next reset', async () => {
  const { api } = await signIn('live@qiva.test');
  const changes = {
    mustChangePassword: true,
    accounts: { 700201: { balance: 9999 } },
    user: { redirect_info: { message: 'x' } },
  };
  await call('PATCH', '/control/users/live@qiva.test', changes);
  expect((await api('GET', '/v3/client-pin/status')).body.data.is_force_change_password).toBe(true);
  const { data } = (await api('GET', '/v3/data/get-data?type=initial_data')).body;
  expect(data.redirect_info).toEqual({ is_redirect: false, message: 'x' });
  expect(data.live_accounts[0].portofolio_info.balance).toBe(9999);
  expect((await call('PATCH', '/control/users/nobody@qiva.test', {})).status).toBe(404);

  const accounts = { 700201: null, 900001: { mode: 'demo', balance: 50 } };
  await call('PATCH', '/control/users/live@qiva.test', { accounts });
  const changed = (await api('GET', '/v3/data/get-data?type=initial_data')).body.data;
  expect(changed.live_accounts).toMatchObject([{ account: '700202' }]);
  expect(changed.demo_accounts[1]).toMatchObject({ account: '900001', portofolio_info: { equity: 50 } });

  await call('POST', '/control/reset');
  const { user } = (await call('POST', '/control/sessions', { email: 'live@qiva.test' })).body;
  expect(user.live_accounts[0].portofolio_info.balance).toBe(25_400);
});

it.each([
  [{ Origin: 'http://localhost:8081' }, 200],
  [{ Origin: 'https://evil.test' }, 403],
  [{ Origin: 'null' }, 403],
  [{ Host: 'localhost.evil.test:8787' }, 403],
])('answers a request with %p with %p', async (headers, expected) => {
  const status = await new Promise((resolve) => {
    get(`${origin()}/control/requests`, { headers }, (response) => resolve(response.resume().statusCode));
  });
  expect(status).toBe(expected);
});

it('holds a quote and lets it go again', async () => {
  const { gateway } = await signIn('live@qiva.test');
  const quote = async () => (await gateway('price', { symbol: 'USDJPY' })).body.data[0];
  await call('PUT', '/control/quotes/USDJPY', { bid: 200 });
  expect(await quote()).toMatchObject({ bid: '200.000', ask: '200.013', high: '200.000', direction: 1 });
  await call('DELETE', '/control/quotes/USDJPY');
  expect(Number((await quote()).bid)).toBeLessThan(170);
  expect((await call('PUT', '/control/quotes/NOTHING', { bid: 1 })).status).toBe(404);
});

it('answers the next matching requests as told', async () => {
  const { gateway, api } = await signIn('live@qiva.test');
  const prices = async () => (await gateway('price', { symbol: 'DJ' })).status;
  await call('POST', '/control/replies', { mode: 'price', times: 2, status: 503, body: {} });
  expect((await gateway('user-info', { login: '700201' })).status).toBe(200);
  expect([await prices(), await prices(), await prices()]).toEqual([503, 503, 200]);

  await call('POST', '/control/replies', { method: 'GET', path: '/v3/site/profile', drop: true });
  await expect(api('GET', '/v3/site/profile')).rejects.toThrow('fetch failed');
  await call('POST', '/control/replies', { path: '/v3/site/profile', delay: 150 });
  const started = Date.now();
  expect((await api('GET', '/v3/site/profile')).status).toBe(200);
  expect(Date.now() - started).toBeGreaterThanOrEqual(149);
});

it('never answers a request that is to stay silent', async () => {
  await call('POST', '/control/replies', { path: '/v3/config', silent: true });
  const signal = AbortSignal.timeout(200);
  await expect(fetch(`${origin()}/api/v3/config`, { signal })).rejects.toThrow('timeout');
});

it('tells what it received, without itself', async () => {
  await call('POST', '/api/v3/auth/authorize?x=1', { username: 'u' }, { 'Device-Type': 'android' });
  const form = new FormData();
  form.append('file_upload', new File(['12345'], 'me.png', { type: 'image/png' }));
  await fetch(`${origin()}/api/v3/profile/change-avatar`, { method: 'POST', body: form });
  expect((await call('GET', '/control/requests')).body).toMatchObject([
    {
      method: 'POST',
      path: '/api/v3/auth/authorize',
      query: { x: '1' },
      headers: { 'device-type': 'android' },
      body: { username: 'u' },
    },
    { body: { file_upload: { name: 'me.png', type: 'image/png', size: 5 } } },
  ]);
  await call('DELETE', '/control/requests');
  expect((await call('GET', '/control/requests')).body).toEqual([]);
});

it('tells what reached the outside services, one by one', async () => {
  await call('POST', '/services/product-analytics/track', [{ event: 'a' }, { event: 'b' }]);
  await call('POST', '/services/messaging', { device: 'd', events: [{ name: 'c' }] });
  expect((await call('GET', '/control/events')).body).toMatchObject([
    { service: 'product-analytics', name: 'a' },
    { service: 'product-analytics', name: 'b' },
    { service: 'messaging', name: 'c' },
  ]);
});

it('hands the content cards to the app', async () => {
  await call('PUT', '/control/cards', [{ id: 'card' }]);
  expect((await call('POST', '/services/messaging/cards')).body).toEqual({ cards: [{ id: 'card' }] });
});

it.each([
  ['/control/socket', '', 'notifications'],
  ['/control/push', '/push', 'message'],
])('sends what %s is given to the client meant', async (path, namespace, event) => {
  const { tokens } = await signIn('live@qiva.test');
  const options = { transports: ['websocket'], auth: { token: tokens.access_token }, forceNew: true };
  const socket = io(origin() + namespace, options);
  const received: unknown[] = [];
  const arrived = new Promise<void>((resolve) => {
    socket.on(event, (message) => {
      received.push(message);
      resolve();
    });
  });
  await new Promise<void>((resolve) => {
    socket.on('connect', resolve);
  });
  await call('POST', `${path}?to=demo@qiva.test`, { event_code: 'OTHER' });
  await call('POST', `${path}?to=live@qiva.test`, { event_code: 'MINE' });
  await arrived;
  expect(received).toEqual([{ event_code: 'MINE' }]);
  socket.close();
});

it('opens its sockets to its own pages only', async () => {
  const { port } = new URL(origin());
  const statusFor = (Origin: string) =>
    new Promise((resolve) => {
      const headers = {
        Origin,
        Host: `10.0.2.2:${port}`,
        Connection: 'Upgrade',
        Upgrade: 'websocket',
        'Sec-WebSocket-Version': 13,
        'Sec-WebSocket-Key': 'c29ja2V0IG9mIGEgdGVzdA==',
      };
      get(`${origin()}/socket.io/?EIO=4&transport=websocket`, { headers }, ({ statusCode }) =>
        resolve(statusCode),
      ).on('upgrade', ({ statusCode }, socket) => {
        socket.destroy();
        resolve(statusCode);
      });
    });
  const origins = ['http://localhost:8081', `http://10.0.2.2:${port}`, 'https://evil.test', 'null'];
  expect(await Promise.all(origins.map(statusFor))).toEqual([101, 101, 400, 400]);
});
