import { createServer } from 'node:net';
// Not `import { parseArgs }`: an old Node.js lacks it, and would stop here before the user is told which
// version is needed.
import util from 'node:util';

/**
 * Reads the command line. A mistake ends the program, with one sentence that shows the `command` to type.
 * Uses only Node.js, because it runs before the packages are installed.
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

/** Ends the program when the port can't be used. `wayOut` tells what to do if it is taken. */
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
