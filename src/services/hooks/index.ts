export { useArrival, useInFront } from './front';
export { useDebounce, useDidUpdateEffect, useInterval, usePrevious } from './timing';
export { useLoad } from './useLoad';
export { usePagedList } from './usePagedList';
export { useSubmit } from './useSubmit';
