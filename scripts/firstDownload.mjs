import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import { gzipSync } from 'node:zlib';

/** The gzipped size, in kB, of the scripts that the exported page loads at once. */
export const firstDownload = (folder) => {
  const page = readFileSync(join(folder, 'index.html'), 'utf8');
  const scripts = [...page.matchAll(/<script[^>]+src="([^"]+)"/g)].map(([, path]) =>
    readFileSync(join(folder, path)),
  );
  return Math.round(scripts.reduce((size, script) => size + gzipSync(script).length, 0) / 1000);
};
