import { HOUR_MS } from '../serverTime';
import { withBroker } from '../testing';

const { call, signIn } = withBroker();

const LOGIN = '800101';

it.each([-11, 0, 7, 13])('counts days by the clock of a device at UTC%i', async (zone) => {
  await call('POST', '/control/orders', { email: 'demo@qiva.test', login: LOGIN, closed: 1 });
  const { order } = await signIn('demo@qiva.test');
  const local = (hoursAgo: number) => new Date(Date.now() + (zone - hoursAgo) * HOUR_MS).toISOString();
  const count = async (hoursAgo: number, fields: object = {}) => {
    const day = local(hoursAgo).slice(0, 10).split('-').toReversed().join('/');
    const { body } = await order('116', { login: LOGIN, startdate: day, enddate: day, ...fields });
    return body.data.history_trade.length;
  };

  // The trade was closed half an hour ago.
  expect(await count(0.5, { currentdate: local(0).slice(0, 19).replace('T', ' ') })).toBe(1);
  expect([await count(24.5), await count(0.5), await count(-23.5)]).toEqual([0, 1, 0]);
});
