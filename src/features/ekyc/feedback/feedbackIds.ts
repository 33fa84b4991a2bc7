import type { Fields } from '@/model/api';

/** What tells the back office which of its requests is answered. */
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
