import { readdirSync } from 'node:fs';
import { join } from 'node:path';

/** The TypeScript files of a folder and its subfolders, so that adding one needs no line in an index. */
export const modulesIn = <Module>(folder: string) =>
  readdirSync(folder, { recursive: true, encoding: 'utf8' })
    .filter((file) => file.endsWith('.ts'))
    .toSorted()
    .map((file) => ({
      name: file.slice(0, -'.ts'.length),
      load: () => require(join(folder, file)) as Module,
    }));
