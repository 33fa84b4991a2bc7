import { ROUTES } from '../../src/services/navigation/routeNames';
import { test } from './phone';
import { routeParams } from './routeParams';

test('every page opens without an exception', async ({ phone }) => {
  test.slow();
  await phone.signIn();
  for (const name of ROUTES)
    await test.step(name, async () => {
      phone.navigation.push(name, routeParams[name]);
      await phone.settle();
      console.log(name, phone.navigation.getCurrentRoute()?.name, phone.texts().join('|').slice(0, 100));
      phone.navigation.popToTop();
      await phone.see('view_pasar');
    });
});
