import type { Reducer, Slice } from '@reduxjs/toolkit';

/** Combines slices into one flat state, in which each owns its keys. */
export const join = <State extends object>(
  ...slices: Pick<Slice, 'getInitialState' | 'reducer'>[]
): Reducer<State> => {
  const initial: State = Object.assign({}, ...slices.map((slice) => slice.getInitialState()));
  return (state = initial, action) =>
    slices.reduce((whole, { reducer }) => {
      const own = reducer(whole, action);
      return own === whole ? whole : { ...whole, ...own };
    }, state);
};
