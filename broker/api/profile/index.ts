import type { Operations } from '../../http/operations';
import { changeData } from './changeData';
import { user } from './user';

/** The user's record, profile and settings. */
export const profile: Operations[] = [changeData, user];
