import { hp, nz, wp } from './sizes';

test('lengths scale', () => {
  expect([wp(0), hp(0), nz(0)]).toEqual([0, 0, 0]);
});
