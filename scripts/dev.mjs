import { spawn } from 'node:child_process';
import { installPackages, root } from './setup.mjs';

/** The app with fast refresh, beside a local broker. Arguments go to the broker. */

installPackages();
const start = (args) =>
  spawn('npx', args, {
    cwd: root,
    stdio: 'inherit',
    shell: process.platform === 'win32',
  });

const broker = start(['tsx', 'broker/cli.ts', '--port', '8787', ...process.argv.slice(2)]);
const app = start(['expo', 'start', '--web']);
app.on('exit', (code) => {
  broker.kill();
  process.exit(code ?? 0);
});
