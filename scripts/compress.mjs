import { readdirSync } from 'node:fs';
import { readFile, writeFile } from 'node:fs/promises';
import { join } from 'node:path';
import { promisify } from 'node:util';
import { brotliCompress } from 'node:zlib';

/** Compresses the scripts of an exported app. The local broker sends the compressed files to browsers. */

const scripts = join(process.argv[2], '_expo/static/js/web');

await Promise.all(
  readdirSync(scripts)
    .filter((name) => name.endsWith('.js'))
    .map(async (name) => {
      const file = join(scripts, name);
      await writeFile(`${file}.br`, await promisify(brotliCompress)(await readFile(file)));
    }),
);
