import { CATALOGUE } from '../market/catalogue';
import { withBroker } from '../testing';
import { picturePath } from './pictures';
import { symbolIcon } from './symbolIcon';

const { call, signIn, origin } = withBroker();

it('serves an upload back, unable to run scripts, until the next reset', async () => {
  const { api, tokens } = await signIn('live@qiva.test');
  const body = new FormData();
  body.append('file_upload', new File(['12345'], 'foto #1.png', { type: 'image/png' }));
  const headers = { 'X-Access-Token': tokens.access_token! };
  await fetch(`${origin()}/api/v3/profile/change-avatar`, { method: 'POST', headers, body });
  const { picture_url } = (await api('GET', '/v3/data/get-data?type=initial_data')).body.data;

  const photo = await fetch(picture_url);
  expect(await photo.text()).toBe('12345');
  expect(Object.fromEntries(photo.headers)).toMatchObject({
    'content-type': 'image/png',
    'content-security-policy': 'sandbox',
  });
  await call('POST', '/control/reset');
  expect((await fetch(picture_url)).status).toBe(404);
});

it('draws a picture with its headline escaped', async () => {
  const picture = await (await fetch(origin() + picturePath('indices', { headline: 'S&P <b>' }))).text();
  expect(picture).toContain('S&#38;P &#60;b&#62;');
});

it('has a flag or a drawing for every product', () => {
  const bare = CATALOGUE.filter(({ code }) => symbolIcon(code)?.includes('url(#disc)"></g>'));
  expect(bare).toEqual([]);
});
