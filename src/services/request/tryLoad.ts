import type { ApiReply } from '@/model/api';
import { sessionScope } from '@/services/scopes';

/**
 * Runs a request and hands its data to `onData`. Never rejects: a failed or stale request changes nothing and
 * returns null.
 */
export const tryLoad = async <Reply extends ApiReply>(
  load: () => Promise<Reply | undefined>,
  onData: (data: NonNullable<Reply['data']>, reply: Reply) => void,
  scope = sessionScope,
): Promise<Reply | null> => {
  try {
    const reply = await scope.run(load);
    if (!reply?.data) return null;
    onData(reply.data, reply);
    return reply;
  } catch {
    return null;
  }
};
