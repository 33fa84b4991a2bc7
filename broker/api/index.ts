import { accounts } from './accounts';
import { auth } from './auth';
import { chart } from './chart';
import { config } from './config';
import { content } from './content';
import { deposit } from './deposit';
import { ekyc } from './ekyc';
import { funds } from './funds';
import { home } from './home';
import { markets } from './markets';
import { notifications } from './notifications';
import { profile } from './profile';
import { referral } from './referral';
import { rewards } from './rewards';
import { signals } from './signals';
import { support } from './support';
import { trade } from './trade';

/** The client API. Each area lists its operations in its `index.ts`. */
export const api = [
  ...accounts,
  ...auth,
  ...chart,
  ...config,
  ...content,
  ...deposit,
  ...ekyc,
  ...funds,
  ...home,
  ...markets,
  ...notifications,
  ...profile,
  ...referral,
  ...rewards,
  ...signals,
  ...support,
  ...trade,
];
