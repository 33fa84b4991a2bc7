import { withBroker } from '../../testing';

const { call } = withBroker();
const ask = async (query: string) =>
  (await call('GET', `/api/v3/live-attributes/live-attributes?${query}`)).body.data;

it('leads from a province down to a postal code', async () => {
  const path = [];
  let [region] = await ask('type=province');
  for (const type of ['city', 'district', 'SUBDISTRICT']) {
    path.push(region.name);
    [region] = await ask(`type=${type}&id=${region.id}`);
  }
  expect(path).toEqual(['DKI Jakarta', 'Jakarta Pusat', 'Gambir']);
  expect(region).toMatchObject({ name: 'Cideng', kodepos: '10150' });
});
