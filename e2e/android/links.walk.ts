import type { RouteName } from '../../src/services/navigation';
import { expect, test } from './phone';
import { routeParams } from '../routeParams';

// A link in a notification can open any page, but passes no parameters. `routes.walk.ts` opens the pages
// that expect none.
test('the pages that expect parameters open without them', async ({ phone }) => {
  test.setTimeout(300_000);
  await phone.signIn();
  const { navigationRef, push, popToTop } = phone.navigation;
  for (const name of Object.keys(routeParams) as RouteName[])
    await test.step(name, async () => {
      push(name);
      expect(navigationRef.getRootState()?.routes.at(-1)?.name).toBe(name);
      await phone.settle();
      popToTop();
      await phone.see('view_pasar');
    });
});
