/** A call of the broker's control interface, as in `control('PUT quotes/EURUSD', { bid: 1.1 })`. */
export type Control = <Reply = unknown>(call: string, body?: unknown) => Promise<Reply>;

export const controlOf =
  (origin: string): Control =>
  async (call, body) => {
    const [method, path] = call.split(' ');
    const response = await fetch(`${origin}/control/${path}`, {
      method,
      headers: { 'Content-Type': 'application/json' },
      body: body === undefined ? undefined : JSON.stringify(body),
    });
    if (!response.ok) throw new Error(`${call} answered ${response.status}`);
    return response.headers.get('content-type')?.includes('json') ? response.json() : undefined;
  };

export interface Received {
  time: string;
  method: string;
  path: string;
  query: Record<string, unknown>;
  headers: Record<string, string | undefined>;
  body: Record<string, unknown>;
}

export interface RequestFilter {
  method?: string;
  /** The end of the path. */
  path?: string;
  /** Of a gateway call. */
  mode?: string | number;
}

export const requestsOf = async (control: Control, { method, path = '', mode }: RequestFilter = {}) =>
  (await control<Received[]>('GET requests')).filter(
    (request) =>
      (!method || request.method === method) &&
      request.path.endsWith(path) &&
      (mode === undefined || String(request.body?.mode) === String(mode)),
  );
