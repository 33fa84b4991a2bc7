import { withBroker } from '../../testing';

const { call, signIn } = withBroker();

test('the inbox pages its older notifications, and a view makes one read', async () => {
  const { api } = await signIn('demo@qiva.test');
  const read = async (path: string) => (await api('GET', `/v3/notifications/${path}`)).body.data;
  const unread = async () => (await read('total-data?mode=mobile&type=all')).total_notification_unread;
  const last = await read('lists?mode=mobile&type=update&page=3');
  expect([last.yesterday.length, last.older.length, last.older_info.totalCount]).toEqual([1, 4, 24]);

  const before = await unread();
  await read(`view?id=${last.yesterday[0].id}`);
  expect(await unread()).toBe(before - 1);
});

test('the link of a reactivation mail can be checked without a session', async () => {
  const { api } = await signIn('partner@qiva.test');
  const check = async (key_code: string) =>
    (await call('POST', '/api/v3/live/storage-reactivation-check-key-code', { key_code, account: '700302' }))
      .status;
  await api('POST', '/v3/live/storage-reactivation', { live_id: 4302, alias: '', alias_type: '' });
  const [mail] = (await call('GET', '/control/mails')).body;
  const keyCode = new URL(mail.link).searchParams.get('keycode')!;
  expect([await check(keyCode), await check('000000')]).toEqual([200, 400]);
});
