import { sessionScope } from '@/services/scopes';
import { getCurrentRoute } from '.';

/**
 * For what opens some time after a tap: the returned function tells whether the user is still on the same
 * page, in the same session.
 */
export const capturePage = () => {
  const session = sessionScope.current();
  const page = getCurrentRoute()?.key;
  return () => !session.isOver() && getCurrentRoute()?.key === page;
};
