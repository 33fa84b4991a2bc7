import type { Operations } from '../../http/operations';
import { liveList } from './liveList';

/** Trading accounts: lists, passwords, leverage, Free Swap, demo top-ups. */
export const accounts: Operations[] = [liveList];
