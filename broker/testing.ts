import type { AccessTokenObj } from '@/model/account';
import { startBroker } from '.';

interface Answer {
  status: number;
  // oxlint-disable-next-line typescript/no-explicit-any -- a test looks into replies of every shape
  body: any;
}

/** A broker for the tests of one file, back at its fixtures before each test. */
export const withBroker = () => {
  let broker: Awaited<ReturnType<typeof startBroker>>;
  beforeAll(async () => {
    broker = await startBroker();
  });
  beforeEach(() => call('POST', '/control/reset'));
  afterAll(() => broker.close());

  const call = async (method: string, path: string, fields?: object, headers?: object): Promise<Answer> => {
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
    const headers = { 'Access-Token': tokens.access_token, 'Access-Client': email };
    const gateway = (mode: string | number, fields: object) =>
      call('POST', '/gateway/api/v1/forward-call', { mode, ...fields }, headers);
    return {
      tokens,
      api: (method: string, path: string, fields?: object) =>
        call(method, `/api${path}`, fields, { 'X-Access-Token': tokens.access_token }),
      gateway,
      /** An order as the app sends it: its fields under the names of a form's. */
      order: (mode: string | number, fields: object) =>
        gateway(
          mode,
          Object.fromEntries(Object.entries(fields).map(([name, value]) => [`data[0][${name}]`, value])),
        ),
    };
  };

  return { call, signIn, origin: () => broker.origin };
};
