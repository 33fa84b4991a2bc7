import { existsSync, readdirSync } from 'node:fs';
import { join, resolve } from 'node:path';
import express, { Router } from 'express';

const SCRIPTS = '/_expo/static/js/web';

/** The bundler puts a hash of the content into the names of scripts and assets. */
const HASHED = /[-.][\da-f]{32}\.\w+$/;
const FOREVER = 'public, max-age=31536000, immutable';

/** The script of the app's first page. `index.html` doesn't name it, so a header has it loaded early. */
const FIRST_PAGE = /VideoOnboarding-.*\.js$/;

/** Serves the exported app as a good web host would: compressed by the build, and cached by browsers. */
export const appFiles = (folder: string) => {
  const preloads = readdirSync(join(folder, SCRIPTS))
    .filter((name) => FIRST_PAGE.test(name))
    .map((name) => `<${SCRIPTS}/${name}>; rel=preload; as=script`);

  return Router()
    .get(`${SCRIPTS}/:name`, ({ params: { name }, headers }, res, next) => {
      const file = resolve(join(folder, SCRIPTS, `${name}.br`));
      const isWanted = HASHED.test(name) && /\bbr\b/.test(String(headers['accept-encoding']));
      if (!isWanted || !existsSync(file)) return next();
      res.set({ 'Cache-Control': FOREVER, 'Content-Encoding': 'br', Vary: 'Accept-Encoding' });
      res.type('js').sendFile(file);
    })
    .use(
      express.static(folder, {
        setHeaders: (res, path) => {
          res.set('Cache-Control', HASHED.test(path) ? FOREVER : 'no-cache');
          if (path.endsWith('index.html')) res.set('Link', preloads);
        },
      }),
    );
};
