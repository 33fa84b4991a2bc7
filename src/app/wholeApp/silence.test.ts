import { openEveryPage, silent, type Visit } from './openEveryPage';
import { runWholeApp } from './testing';

runWholeApp();

test.each<[string, Visit]>([
  ['there are no parameters', { params: {} }],
  ['nothing is answered', { tamper: silent, params: {} }],
])('every page opens and can be left when %s', async (_when, visit) =>
  expect(await openEveryPage(visit)).toEqual([]),
);
