import { readdirSync } from 'node:fs';
import { readFile } from 'node:fs/promises';
import { join } from 'node:path';
import { promisify } from 'node:util';
import { brotliCompress, constants } from 'node:zlib';
import express, { Router } from 'express';

/** Quick, and within a tenth of what the best quality reaches in ten seconds. */
const QUALITY = { [constants.BROTLI_PARAM_QUALITY]: 5 };

const SCRIPTS = '/_expo/static/js/web';

/** The bundler puts a hash of the content into the names of all files but the page. */
const HASHED = /[-.][\da-f]{32}\.\w+$/;
const FOREVER = 'public, max-age=31536000, immutable';

/** What the first page needs beside the scripts that the document names. */
const FIRST_PAGE = /VideoOnboarding-.*\.js$/;

const preloads = (folder: string) =>
  readdirSync(join(folder, SCRIPTS))
    .filter((name) => FIRST_PAGE.test(name))
    .map((name) => `<${SCRIPTS}/${name}>; rel=preload; as=script`);

/** The exported app, served as a good web host would: compressed, and kept by browsers. */
export const appFiles = (folder: string) => {
  const compressed = new Map<string, Promise<Buffer>>();
  const compress = async (name: string) =>
    promisify(brotliCompress)(await readFile(join(folder, SCRIPTS, name)), { params: QUALITY });

  const links = preloads(folder);
  return Router()
    .get(`${SCRIPTS}/:name`, async ({ params: { name }, headers }, res, next) => {
      if (!HASHED.test(name) || !/\bbr\b/.test(String(headers['accept-encoding']))) return next();
      const script = compressed.get(name) ?? compress(name);
      compressed.set(name, script);
      try {
        const content = await script;
        res.set({ 'Cache-Control': FOREVER, 'Content-Encoding': 'br', Vary: 'Accept-Encoding' });
        res.type('js').send(content);
      } catch {
        compressed.delete(name);
        next();
      }
    })
    .use(
      express.static(folder, {
        setHeaders: (res, path) => {
          res.set('Cache-Control', HASHED.test(path) ? FOREVER : 'no-cache');
          if (path.endsWith('index.html')) res.set('Link', links);
        },
      }),
    );
};
