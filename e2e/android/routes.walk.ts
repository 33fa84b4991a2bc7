import { ROUTES, TABS } from '../../src/services/navigation/routeOptions';
import { expect, test } from './phone';
import { routeParams } from '../routeParams';

// In parts, so that several workers share them: one long walk would hold up the end of a run.
const PARTS = 4;
for (let part = 0; part < PARTS; part++)
  test(`every page opens without an exception, ${part + 1} of ${PARTS}`, async ({ phone }) => {
    await phone.signIn();
    const { navigationRef, push, popToTop } = phone.navigation;
    for (const name of ROUTES.filter((_name, index) => index % PARTS === part))
      await test.step(name, async () => {
        push(name, routeParams[name]);
        expect(navigationRef.getRootState()?.routes.at(-1)?.name).toBe(name);
        await phone.settle();
        popToTop();
        await phone.see('view_pasar');
      });
  });

test('every tab opens without an exception', async ({ phone }) => {
  await phone.signIn();
  // `Trade` only leads to a product's page.
  for (const name of TABS.filter((tab) => tab !== 'Trade')) {
    phone.navigation.innerJump(name);
    await phone.settle();
    expect(phone.navigation.getCurrentRoute()?.name).toBe(name);
  }
});
