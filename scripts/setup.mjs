import { execFileSync, spawn, spawnSync } from 'node:child_process';
import { existsSync, readdirSync, readFileSync, statSync } from 'node:fs';
import { delimiter, join } from 'node:path';
import { fileURLToPath } from 'node:url';

/** Uses only Node.js, because it runs before the packages are installed. */

export const root = fileURLToPath(new URL('..', import.meta.url));

/** Keeps Expo's tools offline and non-interactive. */
export const nonInteractiveEnv = { ...process.env, EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1', CI: '1' };

export const stop = (sentence) => {
  console.error(`\n${sentence}`);
  process.exit(1);
};

const { engines } = JSON.parse(readFileSync(join(root, 'package.json'), 'utf8'));
const neededNode = engines.node.replace('>=', '');
if (process.versions.node.localeCompare(neededNode, undefined, { numeric: true }) < 0)
  stop(`This needs Node.js ${neededNode} or later; this is ${process.version}.`);

/** Runs a command in the project, showing its output only when it fails. */
export const run = (title, command, args, options = {}) => {
  process.stdout.write(`${title} … `);
  const started = Date.now();
  const { status, stdout, stderr } = spawnSync(command, args, {
    cwd: root,
    env: nonInteractiveEnv,
    encoding: 'utf8',
    maxBuffer: 1 << 28,
    shell: process.platform === 'win32',
    ...options,
  });
  console.log(`${status === 0 ? 'done' : 'failed'} in ${Math.round((Date.now() - started) / 1000)} s`);
  if (status !== 0) console.error(`${stdout ?? ''}${stderr ?? ''}`.trim());
  return status === 0;
};

export const installPackages = () => {
  const installed = join(root, 'node_modules/.package-lock.json');
  if (existsSync(installed) && changedAt(installed) >= changedAt(join(root, 'package-lock.json'))) return;
  if (!run('Installing packages (some minutes the first time)', 'npm', ['ci']))
    stop('The packages could not be installed: is there a network?');
};

/** Builds the browser app into `dist/web` if one of its sources has changed. */
export const buildApp = () => {
  const built = join(root, 'dist/web/index.html');
  const sources = [
    'src',
    'assets',
    'public',
    'app.json',
    'app.config.ts',
    'package-lock.json',
    'babel.config.js',
    'metro.config.js',
    'scripts/minifier.js',
  ].map((path) => join(root, path));
  if (!existsSync(built) || Math.max(...sources.map(changedAt)) >= changedAt(built)) {
    const command = ['expo', 'export', '-p', 'web', '--output-dir', 'dist/web'];
    if (!run('Building the app', 'npx', command))
      stop('The app could not be built; the lines above tell why.');
  }
  compressApp('dist/web');
};

/** Compresses an exported app's scripts, unless that has been done. */
export const compressApp = (folder) => {
  const scripts = readdirSync(join(root, folder, '_expo/static/js/web'));
  if (!scripts.some((name) => name.endsWith('.br')))
    run('Compressing the app', 'node', ['scripts/compress.mjs', folder]);
};

/**
 * Starts the local broker with `args` and this command's options. It runs without a shell, because `kill`
 * would end only the shell.
 */
export const runBroker = (...args) =>
  spawn(process.execPath, ['--import', 'tsx', 'broker/cli.ts', ...args, ...process.argv.slice(2)], {
    cwd: root,
    stdio: 'inherit',
  });

/** Runs a program in this terminal, and exits with its status. */
export const handOver = (args, env) => {
  const { status } = spawnSync('npx', args, {
    cwd: root,
    stdio: 'inherit',
    env: { ...process.env, ...env },
    shell: process.platform === 'win32',
  });
  process.exit(status ?? 1);
};

/** Runs a script that opens the app in a browser, and exits with its status. */
export const runInBrowser = (...script) => handOver(['tsx', ...script], { CHROMIUM: findChromium() });

/** The path of a Chromium, installed first where there is none. */
export const findChromium = () => {
  const found = chromiumOnPath();
  if (found) return found;
  const isDebianRoot = process.getuid?.() === 0 && existsSync('/usr/bin/apt-get');
  if (isDebianRoot) {
    run('Installing Chromium', 'sh', [
      '-c',
      'apt-get update -qq && apt-get install -y -qq chromium-headless-shell',
    ]);
  } else {
    run('Installing Chromium', 'npx', ['playwright', 'install', 'chromium']);
  }
  return (
    chromiumOnPath() ??
    chromiumOfPlaywright() ??
    stop('No Chromium found. Install one, or name it in CHROMIUM.')
  );
};

const chromiumOnPath = () => {
  if (process.env.CHROMIUM) return process.env.CHROMIUM;
  // The headless shell opens a page at a fraction of the full browser's cost.
  const names = [
    'chromium-headless-shell',
    'chromium',
    'chromium-browser',
    'google-chrome',
    'google-chrome-stable',
    'chrome.exe',
  ];
  const folders = (process.env.PATH ?? '').split(delimiter);
  const places = names.flatMap((name) => folders.map((folder) => join(folder, name)));
  places.push('/Applications/Google Chrome.app/Contents/MacOS/Google Chrome');
  return places.find((place) => existsSync(place));
};

const chromiumOfPlaywright = () => {
  const script = "process.stdout.write(require('@playwright/test').chromium.executablePath())";
  const path = execFileSync(process.execPath, ['-e', script], { cwd: root, encoding: 'utf8' });
  return existsSync(path) ? path : undefined;
};

const changedAt = (path) => {
  const stats = statSync(path, { throwIfNoEntry: false });
  if (!stats) return 0;
  if (!stats.isDirectory()) return stats.mtimeMs;
  const names = readdirSync(path).filter((name) => !name.includes('.test.'));
  return Math.max(stats.mtimeMs, ...names.map((name) => changedAt(join(path, name))));
};

/** Builds the Android release bundle as readable JavaScript, which Node.js can run. */
export const EXPORT_ANDROID_SCRIPT =
  'npx expo export -p android --no-bytecode --no-minify --output-dir dist/android-walk';
