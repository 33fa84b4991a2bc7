import type { ApiReply } from '@/model/api';
import { firstError } from '@/pure/replies';

export const readRefusal = (reply?: ApiReply) => {
  const { error_internal_code, title, description } = firstError(reply) ?? {};
  return {
    code: error_internal_code,
    title,
    description: typeof description === 'string' ? description : description?.id,
  };
};
