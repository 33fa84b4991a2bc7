import { withNulls, withoutFields } from './badReplies';
import { openEveryPage, type Visit } from './openEveryPage';
import { runWholeApp } from './testing';

runWholeApp();

test.each<[string, Visit]>([
  ['fields are null and dates zero', { tamper: withNulls }],
  ['fields are missing', { tamper: withoutFields, client: 'partner' }],
])('every page opens, reads well and can be left when %s', async (_when, visit) =>
  expect(await openEveryPage(visit)).toEqual([]),
);
