import { withNulls, withoutData, withoutFields, withoutLists, withoutNested } from './badReplies';
import { openEveryPage, type Visit } from './openEveryPage';
import { runWholeApp } from './testing';

runWholeApp();

test.each<[string, Visit['client'], Visit['tamper']]>([
  ['data is null', 'live', withoutData],
  ['lists are null', 'partner', withoutLists],
  ['records and lists inside others are null', 'live', withoutNested],
  ['fields are null and dates zero', 'live', withNulls],
  ['fields are missing', 'partner', withoutFields],
])('every page opens, reads well and can be left when %s (%s client)', async (_when, client, tamper) =>
  expect(await openEveryPage({ client, tamper })).toEqual([]),
);
