import type { Fields } from '@/model/api';

/** The ids of the back office's request that is being answered. */
export const feedbackIds = ({
  kyc_task_id,
  live_account_process_id,
  live_id,
  pending_type,
}: Fields = {}) => ({
  kyc_task_id,
  live_account_process_id,
  live_id,
  pending_type,
});
