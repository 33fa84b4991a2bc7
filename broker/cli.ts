import { parseArgs } from 'node:util';
import { startBroker } from '.';
import { CODE } from './api/auth/otp';
import { LOGINS } from './fixtures/logins';

const { values } = parseArgs({
  options: {
    port: { type: 'string', default: '8787' },
    host: { type: 'string', default: '127.0.0.1' },
    app: { type: 'string' },
    seed: { type: 'string', default: '1' },
  },
});

const port = Number(values.port);

const start = async () => {
  const broker = await startBroker({
    port,
    host: values.host,
    appDir: values.app,
    seed: Number(values.seed),
    onMail: ({ to, subject, url }) => console.log(`\nMail to ${to}: ${subject}\n  ${url}`),
  });
  console.log(`\nQIVA runs at ${broker.origin.replace(/127\.0\.0\.1|0\.0\.0\.0/, 'localhost')}\n`);
  for (const { email, password, pin, who } of Object.values(LOGINS)) {
    console.log(`  ${email.padEnd(18)} ${password}  PIN ${(pin || 'none').padEnd(6)}  ${who}`);
  }
  console.log(`\nOne-time codes are always ${CODE}. Ctrl+C stops it.`);
};

start().catch((error: NodeJS.ErrnoException) => {
  const isTaken = error.code === 'EADDRINUSE';
  console.error(isTaken ? `Port ${port} is taken: choose another with --port.` : error);
  process.exit(1);
});
