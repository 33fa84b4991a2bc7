import type { ApiReply } from '@/model/api';
import { sessionEra } from './eras';

/**
 * Puts what a read brings where it belongs. It never rejects: a read that fails, or is answered when its era is
 * over, changes nothing and gives null.
 */
export const read = async <Reply extends ApiReply>(
  ask: () => Promise<Reply | undefined>,
  put: (data: NonNullable<Reply['data']>, reply: Reply) => void,
  era = sessionEra,
): Promise<Reply | null> => {
  const isCurrent = era.witness();
  try {
    const reply = await ask();
    if (!reply?.data || !isCurrent()) return null;
    put(reply.data, reply);
    return reply;
  } catch {
    return null;
  }
};
