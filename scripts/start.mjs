import { readOptions } from '../broker/options.mjs';
import { buildApp, installPackages, runBroker } from './setup.mjs';

await readOptions('npm start --');
installPackages();
buildApp();

const broker = runBroker('--app', 'dist/web');
broker.on('exit', (code) => process.exit(code ?? 0));
process.on('SIGINT', () => broker.kill('SIGINT'));
process.on('SIGTERM', () => broker.kill('SIGTERM'));
