import type { AccessTokenObj } from '@/model/account';
import { startBroker } from '.';

interface TestReply {
  status: number;
  // oxlint-disable-next-line typescript/no-explicit-any -- a test looks into replies of every shape
  body: any;
}

const DEVICE = {
  'other_info[device_os]': 'Android',
  'other_info[device_type]': 'mobile',
  'other_info[source]': 'apps',
  'other_info[client_ip]': '10.0.0.2',
};

/** A broker for the tests of one file, back at its fixtures before each test. */
export const withBroker = () => {
  let broker: Awaited<ReturnType<typeof startBroker>>;
  beforeAll(async () => {
    broker = await startBroker();
  });
  beforeEach(() => call('POST', '/control/reset'));
  afterAll(() => broker.close());

  const call = async (
    method: string,
    path: string,
    fields?: object,
    headers?: object,
  ): Promise<TestReply> => {
    const response = await fetch(broker.origin + path, {
      method,
      headers: { 'Content-Type': 'application/json', ...headers },
      body: fields && JSON.stringify(fields),
    });
    return { status: response.status, body: await response.json() };
  };

  const signIn = async (email: string) => {
    const { body } = await call('POST', '/control/sessions', { email });
    const tokens: AccessTokenObj = body.tokens;
    const { server, account: login } = body.user.live_accounts[0] ?? body.user.demo_accounts[0] ?? {};
    const headers = { 'Access-Token': tokens.access_token, 'Access-Client': email };
    const gateway = (mode: string | number, fields: object) =>
      call('POST', '/gateway/api/v1/forward-call', { runtime: 0, server, login, mode, ...fields }, headers);
    return {
      tokens,
      api: (method: string, path: string, fields?: object) =>
        call(method, `/api${path}`, fields, { 'X-Access-Token': tokens.access_token }),
      gateway,
      /** Sends an order or a request for the history as the app does, with fields named "data[0][name]". */
      order: (mode: string | number, fields: { login: string; [name: string]: unknown }) => {
        const record = Object.entries(fields).map(([name, value]) => [`data[0][${name}]`, value]);
        const account =
          mode === '116' || mode === '114'
            ? { server: undefined, login: undefined }
            : { login: fields.login };
        return gateway(mode, {
          ...account,
          token: tokens.access_token,
          metaserverip: server,
          ...DEVICE,
          ...Object.fromEntries(record),
        });
      },
    };
  };

  return { call, signIn, origin: () => broker.origin };
};
