import { createServer } from 'node:net';
// By default, since an old Node.js lacks `parseArgs` and would stop here before it is told what it needs.
import util from 'node:util';

/**
 * What the broker can be told. Uses only Node.js, so that a mistake is told before anything is installed or built, in
 * one sentence with the `command` to type.
 */
export const readOptions = async (command) => {
  const { port: typed, seed, ...rest } = parse(command);
  const port = /^\d+$/.test(typed) ? Number(typed) : 0;
  if (port < 1 || port > 65_535) stop(`"${typed}" is no port: type ${command} --port 8788`);
  await checkPort(port, rest.host, `type ${command} --port ${port === 8788 ? 8789 : 8788}`);
  return { ...rest, port, seed: Number(seed) };
};

const parse = (command) => {
  try {
    return util.parseArgs({
      options: {
        port: { type: 'string', default: '8787' },
        host: { type: 'string', default: '127.0.0.1' },
        app: { type: 'string' },
        seed: { type: 'string', default: '1' },
      },
    }).values;
  } catch (error) {
    return stop(`${error.message.split('. ')[0]}: type ${command} --port 8788`);
  }
};

/** Ends the program when something else uses the port, with a sentence that tells the way out. */
export const checkPort = (port, host, wayOut) =>
  new Promise((resolve) => {
    const server = createServer();
    server.once('error', ({ code }) =>
      stop(
        code === 'EADDRINUSE'
          ? `Port ${port} is taken: ${wayOut}`
          : `${host} can't be listened to: leave out --host, or type --host 0.0.0.0`,
      ),
    );
    server.listen(port, host, () => server.close(resolve));
  });

const stop = (sentence) => {
  console.error(sentence);
  process.exit(1);
};
