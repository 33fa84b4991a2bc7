import { readdirSync, readFileSync } from 'node:fs';
import { join, posix } from 'node:path';
import { fileURLToPath } from 'node:url';

/** Checks the import rule of CONTRIBUTING.md, for relative imports as well as those by `@/`. */

/** From the top down. A folder may use those of its own row and of all rows below. */
const LAYERS = [
  ['app', 'gallery'],
  ['features'],
  ['overlays'],
  ['ui'],
  ['services'],
  ['store'],
  ['texts', 'pure', 'model', 'config', 'platform'],
];
/** The folders and files of `services/`, also from the top down. Unlisted ones are above all others. */
const SERVICES = (
  'push links guards session live options hooks api gateway request storedSession navigation installation ' +
  'analytics scopes'
).split(' ');
const IMPORT = /(?:from |import ?\(?|require\()'((?:\.|@\/)[^']*)'/g;

const depthOf = (folder) => LAYERS.findIndex((row) => row.includes(folder));

/** @param sources The text of each file, by its path inside `src/`. */
const importViolations = (sources) => {
  const faults = [];
  const uses = new Map();
  const offered = new Set();
  for (const [file, text] of Object.entries(sources)) {
    const [folder, feature] = file.split(/[/.]/);
    const isTest = file.includes('.test.');
    for (const [, name] of text.matchAll(IMPORT)) {
      const target = name.startsWith('@/') ? name.slice(2) : posix.join(posix.dirname(file), name);
      const [toFolder, toFeature, toPart] = target.split('/');
      if (toFolder === '..') continue;
      const isServiceAbove = !isTest && SERVICES.indexOf(toFeature) < SERVICES.indexOf(feature);
      if (depthOf(toFolder) < depthOf(folder) || (toFolder === 'services' && isServiceAbove))
        faults.push(`${file}: '${name}' points up`);
      if (folder !== 'features' || toFolder !== 'features' || feature === toFeature) continue;
      offered.add(target);
      if (toPart !== 'shared') faults.push(`${file}: '${name}' is not in ${toFeature}/shared`);
      // Tests don't count: they may render another feature that shows their own.
      else if (!isTest) uses.set(feature, new Set(uses.get(feature)).add(toFeature));
    }
  }
  for (const file of Object.keys(sources))
    if (/^features\/\w+\/shared\//.test(file) && !file.includes('.test.') && !offered.has(file.split('.')[0]))
      faults.push(`${file}: no other feature uses it, so it belongs beside shared/`);
  const circle = findCircle(uses);
  return circle ? [...faults, `Features use each other in a circle: ${circle.join(' → ')}`] : faults;
};

const findCircle = (uses, path = []) => {
  for (const next of path.length === 0 ? uses.keys() : (uses.get(path.at(-1)) ?? [])) {
    if (path.includes(next)) return [...path.slice(path.indexOf(next)), next];
    const circle = findCircle(uses, [...path, next]);
    if (circle) return circle;
  }
};

const src = fileURLToPath(new URL('../src', import.meta.url));
const files = readdirSync(src, { recursive: true }).filter((file) => /\.tsx?$/.test(file));
const faults = importViolations(
  Object.fromEntries(
    files.map((file) => [file.replaceAll('\\', '/'), readFileSync(join(src, file), 'utf8')]),
  ),
);
for (const fault of faults) console.error(fault);
process.exit(faults.length === 0 ? 0 : 1);
