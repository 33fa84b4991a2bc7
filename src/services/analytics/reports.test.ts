import { startBroker } from '../../../broker';

jest.unmock('@/services/analytics');

/** The broker is a real server, out of reach for the tests' own `fetch`. */
const { originalfetch } = globalThis as unknown as { originalfetch: typeof fetch };

interface Report {
  service: string;
  name: string;
  properties: Record<string, unknown>;
}

let broker: Awaited<ReturnType<typeof startBroker>>;
beforeAll(async () => {
  globalThis.fetch = originalfetch;
  broker = await startBroker();
  process.env.EXPO_PUBLIC_LOCAL_BROKER = broker.origin;
});
afterAll(() => broker.close());

const control = async (method: string, path: string, fields?: object) => {
  const headers = { 'Content-Type': 'application/json' };
  const response = await fetch(`${broker.origin}/control/${path}`, {
    method,
    headers,
    body: fields && JSON.stringify(fields),
  });
  return response.json();
};

/** What a service has received, once it is as much as expected. */
const arrived = async (service: string, count: number): Promise<Report[]> => {
  const reports: Report[] = await control('GET', 'events');
  const own = reports.filter((report) => report.service === service);
  if (own.length >= count) return own;
  await new Promise((resolve) => setTimeout(resolve, 50));
  return arrived(service, count);
};

test('what is reported arrives, and what the services answer is heard', async () => {
  const [analytics, { store }, session] = await Promise.all([
    import('.'),
    import('@/store'),
    import('@/store/session'),
  ]);
  const card = { id: '1', cardDescription: 'Hello', extras: { screen: 'homelive' } };
  await control('PUT', 'cards', [card]);
  await control('POST', 'replies', { path: '/attribution', body: { deeplink: 'kzap://news' } });
  await control('POST', 'replies', { path: '/messaging', body: { in_app_messages: [{ id: 'm' }] } });

  const open = jest.fn();
  analytics.adjustConfigInit(open);
  analytics.setInAppMessage();
  analytics.brazeLog('upgradedv3app');
  analytics.trackScreenView('Login');
  analytics.trackEvent('DownloadEbook', { ebook: 'Forex' });
  analytics.trackMixpanelPage('Home');
  analytics.adjustEvent('login');
  expect(await arrived('messaging', 1)).toMatchObject([
    { name: 'in_app_message_impression', properties: { id: 'm' } },
  ]);
  expect(open).toHaveBeenCalledWith({ url: 'kzap://news' });
  expect(await arrived('screen-analytics', 2)).toMatchObject([
    { name: 'screen_view', properties: { screen_name: 'Login' } },
    { name: 'DownloadEbook', properties: { ebook: 'Forex' } },
  ]);

  store.dispatch(session.setUser({ personal_info: { user_id: 7, name: 'Ayu' } }));
  analytics.setBrazeUser('secret-7');
  store.dispatch(session.setUserTrId('secret-7'));
  analytics.getContentCard();
  analytics.trackMixpanelPage('Market');
  const reports = await arrived('product-analytics', 2);
  expect(reports.toSorted((one, other) => one.name.localeCompare(other.name))).toMatchObject([
    { name: '$set_once', properties: { $distinct_id: 'secret-7', $name: 'Ayu' } },
    { name: 'Page Viewed', properties: { 'Page Name': 'Market', 'Client ID': 7 } },
  ]);
  expect(await arrived('attribution', 1)).toMatchObject([
    { name: 'login', properties: { client_id: '7', external_id: 'secret-7' } },
  ]);
  expect(store.getState().authorizationReducer.brazeData.content_cards).toEqual([card]);
});
