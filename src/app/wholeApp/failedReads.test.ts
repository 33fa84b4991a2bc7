import { refused } from './badReplies';
import { openEveryPage, type Visit } from './openEveryPage';
import { runWholeApp } from './testing';

runWholeApp();

test.each<[string, Visit]>([
  ['the server is out of reach', { tamper: () => 'unreachable' }],
  ['reads are refused', { tamper: refused }],
])('every page opens and can be left when %s', async (_when, visit) =>
  expect(await openEveryPage(visit)).toEqual([]),
);
