import { reportError } from '../errorReports';

/** A library that throws loses its event, but never breaks the caller. */
export const ignoreErrors =
  <Args extends unknown[]>(call: (...args: Args) => void) =>
  (...args: Args) => {
    try {
      call(...args);
    } catch (failure) {
      void reportError(failure);
    }
  };
