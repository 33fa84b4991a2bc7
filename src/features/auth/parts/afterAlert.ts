import { failureOf } from '@/services/session';

/** For operations whose refusals are shown by the request itself: `operation().catch(afterAlert)`. */
export const afterAlert = (failure: unknown): never => {
  const { status, data } = failureOf(failure);
  throw { status, data, isTold: status === 400 };
};
