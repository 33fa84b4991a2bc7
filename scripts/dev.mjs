import { spawn } from 'node:child_process';
import { checkPort, readOptions } from '../broker/options.mjs';
import { installPackages, root, runBroker } from './setup.mjs';

/** The app with fast refresh, beside a local broker. Arguments go to the broker. */

const { port } = await readOptions('npm run dev --');
await checkPort(8081, undefined, 'stop the other development server first');
installPackages();

const broker = runBroker();
// The app looks for its broker on port 8787 unless it is told otherwise.
const env = port === 8787 ? {} : { EXPO_PUBLIC_LOCAL_BROKER: `http://localhost:${port}` };
const app = spawn('npx', ['expo', 'start', '--port', '8081'], {
  cwd: root,
  env: { ...process.env, ...env },
  stdio: 'inherit',
  shell: process.platform === 'win32',
});
console.log('The app opens at http://localhost:8081');
app.on('exit', (code) => {
  broker.kill();
  process.exit(code ?? 0);
});
