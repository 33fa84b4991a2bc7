import { startBroker } from '.';
import { CODE } from './api/auth/otp';
import { LOGINS } from './fixtures/logins';
import { readOptions } from './options.mjs';

const start = async () => {
  const { app, ...options } = await readOptions('npx tsx broker/cli.ts');
  const { origin } = await startBroker({
    ...options,
    appDir: app,
    onMail: ({ to, subject, url }) => console.log(`\nMail to ${to}: ${subject}\n  ${url}`),
  });
  const address = origin.replace(/127\.0\.0\.1|0\.0\.0\.0/, 'localhost');
  console.log(`\n${app ? 'QIVA' : 'The local broker'} runs at ${address}\n`);
  for (const { email, password, pin, who } of Object.values(LOGINS)) {
    console.log(`  ${email.padEnd(18)} ${password}  PIN ${(pin || 'none').padEnd(6)}  ${who}`);
  }
  console.log(`\nOne-time codes are always ${CODE}. Ctrl+C stops it.`);
};

void start();
