import { withoutData, withoutLists, withoutNested } from './badReplies';
import { openEveryPage, type Visit } from './openEveryPage';
import { runWholeApp } from './testing';

runWholeApp();

test.each<[string, Visit]>([
  ['data is null', { tamper: withoutData }],
  ['lists are null', { tamper: withoutLists, client: 'partner' }],
  ['records and lists inside others are null', { tamper: withoutNested }],
])('every page opens, reads well and can be left when %s', async (_when, visit) =>
  expect(await openEveryPage(visit)).toEqual([]),
);
