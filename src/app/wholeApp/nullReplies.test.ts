import { badReplies } from '../../../e2e/badReplies';
import { runWholeApp } from './testing';
import { EVERY_PAGE_TIMEOUT_MS, openEveryPage } from './openEveryPage';

runWholeApp();

test.each([
  ['live', 'data is null'],
  ['live', 'lists are null'],
  ['live', 'lists in lists are null'],
  ['partner', 'lists are null'],
] as const)(
  'every page of the %s client opens and can be left when %s',
  async (client, when) => {
    const faults = await openEveryPage({ client, tamper: (body) => [200, badReplies[when](body)] });
    expect(faults).toEqual([]);
  },
  EVERY_PAGE_TIMEOUT_MS,
);
