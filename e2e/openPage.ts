import type { Page } from '@playwright/test';
import type { RouteName, TabName } from '../src/services/navigation';

/** Opens any page over the dashboard, through the `navigation` prop of Home. */
export const openPage = (page: Page, name: RouteName | TabName, params?: object) =>
  page.getByTestId('view_beranda').evaluate(
    (node, route) => {
      let fiber = Object.entries(node).find(([key]) => key.startsWith('__reactFiber'))![1];
      while (!fiber.memoizedProps?.navigation) fiber = fiber.return;
      fiber.memoizedProps.navigation.navigate(route.name, route.params);
    },
    { name, params },
  );
