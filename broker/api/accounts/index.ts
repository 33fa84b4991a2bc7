import type { Operations } from '../../http/operations';
import { demo } from './demo';
import { freeSwap } from './freeSwap';
import { leverage } from './leverage';
import { liveList } from './liveList';
import { passwords } from './passwords';
import { ppa } from './ppa';
import { reactivation } from './reactivation';
import { records } from './records';

export const accounts: Operations[] = [
  demo,
  freeSwap,
  leverage,
  liveList,
  passwords,
  ppa,
  reactivation,
  records,
];
