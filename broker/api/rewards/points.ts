import type { RewardPoints } from '@/model/rewards';
import { accountsOf, type Client } from '../../clients';
import { signedIn } from '../../http/operations';
import { remember } from '../../memory';

/** Points come with trading on live accounts. */
export const pointsOf = remember((client: Client) => ({ total: accountsOf(client, 'live').length * 6240 }));

export const points = signedIn({
  'GET /v3/loyalty/my-point': ({ world, client }): RewardPoints => ({
    total_point: pointsOf(client).total,
    total_point_expiring: Math.floor(pointsOf(client).total / 10),
    expiring_period: `${world.now().getUTCFullYear()}-12-31`,
  }),
});
