import { badReplies } from '../../../e2e/badReplies';
import { runWholeApp } from './testing';
import { EVERY_PAGE_TIMEOUT_MS, openEveryPage, silent, type Visit } from './openEveryPage';

runWholeApp();

test.each<[string, Visit]>([
  ['there are no parameters', { params: {} }],
  ['nothing is answered', { tamper: silent, params: {} }],
  ['the server is out of reach', { tamper: () => 'unreachable' }],
  ['reads are refused', { tamper: () => [200, badReplies.refused()] }],
])(
  'every page opens and can be left when %s',
  async (_when, visit) => expect(await openEveryPage(visit)).toEqual([]),
  EVERY_PAGE_TIMEOUT_MS,
);
