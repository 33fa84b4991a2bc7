import { getCurrentRoute } from '.';

/** For what opens after a request: the returned function tells whether the user is still on the same page. */
export const capturePage = () => {
  const page = getCurrentRoute()?.key;
  return () => getCurrentRoute()?.key === page;
};
