import type { Operations } from '../../http/operations';
import { unread } from './unread';
import { channels } from './channels';

/** The inbox and push settings. */
export const notifications: Operations[] = [unread, channels];
