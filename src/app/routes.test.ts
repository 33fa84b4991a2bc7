import { ROUTES } from '@/services/navigation/routeNames';
import { routes } from './routes';

test('only the pages that set their own header are missing in the table of options', () => {
  expect(ROUTES.filter((name) => !routes[name].options)).toEqual([
    'DocumentListing',
    'verifyChangeEmailSuccess',
  ]);
});
