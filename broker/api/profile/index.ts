import type { Operations } from '../../http/operations';
import { changeData } from './changeData';
import { user } from './user';
import { profileData } from './profileData';

export const profile: Operations[] = [changeData, user, profileData];
