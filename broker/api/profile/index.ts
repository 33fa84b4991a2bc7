import type { Operations } from '../../http/operations';
import { changeData } from './changeData';
import { user } from './user';
import { profileData } from './profileData';

/** The user's record, profile and settings. */
export const profile: Operations[] = [changeData, user, profileData];
