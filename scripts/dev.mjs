import { spawn } from 'node:child_process';
import { installPackages, root } from './setup.mjs';

/** The app with fast refresh, beside a local broker. */

installPackages();
const start = (args, env = {}) =>
  spawn('npx', args, {
    cwd: root,
    stdio: 'inherit',
    env: { ...process.env, ...env },
    shell: process.platform === 'win32',
  });

const broker = start(['tsx', 'broker/cli.ts', '--port', '8787']);
const app = start(['expo', 'start', '--web'], { EXPO_PUBLIC_LOCAL_BROKER: 'http://localhost:8787' });
app.on('exit', (code) => {
  broker.kill();
  process.exit(code ?? 0);
});
