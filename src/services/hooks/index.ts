export { useOnFocus, useInFront } from './front';
export {
  useDebounce,
  useDidUpdateEffect,
  useHasJustChanged,
  useInterval,
  useTimeout,
  useToday,
} from './timing';
export { useLoad } from './useLoad';
export { usePagedList } from './usePagedList';
export { useReloadOnMessage } from './useReloadOnMessage';
export { useRetry } from './useRetry';
export { useSubmit } from './useSubmit';
