import type { Operations } from '../../http/operations';
import { unread } from './unread';

/** The inbox and push settings. */
export const notifications: Operations[] = [unread];
