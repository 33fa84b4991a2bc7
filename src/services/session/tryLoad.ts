import type { ApiReply } from '@/model/api';
import { sessionScope } from './scopes';

/**
 * Puts what a read brings where it belongs. It never rejects: a read that fails, or is answered when its scope is
 * over, changes nothing and gives null.
 */
export const tryLoad = async <Reply extends ApiReply>(
  ask: () => Promise<Reply | undefined>,
  put: (data: NonNullable<Reply['data']>, reply: Reply) => void,
  scope = sessionScope,
): Promise<Reply | null> => {
  const isCurrent = scope.capture();
  try {
    const reply = await ask();
    if (!reply?.data || !isCurrent()) return null;
    put(reply.data, reply);
    return reply;
  } catch {
    return null;
  }
};
