import { setTimeout as sleep } from 'node:timers/promises';
import { expect, test } from './phone';

test('frozen tabs and pages leave React at rest', async ({ phone }) => {
  await phone.signIn();
  const { innerJump, push } = phone.navigation;
  const expectRest = async (page: string) => {
    await phone.settle();
    const before = phone.commits();
    await sleep(1000);
    expect(phone.commits() - before, `commits in a second on ${page}`).toBeLessThan(100);
  };
  for (const tab of ['Market', 'Order', 'More'] as const) {
    innerJump(tab);
    await expectRest(tab);
  }
  for (const page of ['settings', 'Help', 'WithDraw', 'MyAccount', 'SocialMedia'] as const) {
    push(page);
    await expectRest(page);
  }
});
