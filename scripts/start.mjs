import { spawn } from 'node:child_process';
import { readOptions } from '../broker/options.mjs';
import { buildApp, installPackages, root } from './setup.mjs';

await readOptions('npm start --');
installPackages();
buildApp();

const broker = spawn('npx', ['tsx', 'broker/cli.ts', '--app', 'dist/web', ...process.argv.slice(2)], {
  cwd: root,
  stdio: 'inherit',
  shell: process.platform === 'win32',
});
broker.on('exit', (code) => process.exit(code ?? 0));
process.on('SIGINT', () => broker.kill('SIGINT'));
process.on('SIGTERM', () => broker.kill('SIGTERM'));
