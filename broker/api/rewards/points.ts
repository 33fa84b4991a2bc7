import type { PointTransaction, RedeemTransaction, RewardPoints } from '@/model/rewards';
import { accepts, type Parsed, text } from '../../http/fields';
import { signedIn } from '../../http/operations';
import { pageNumber, pageReply } from '../../http/paging';
import { DAY_MS, jakartaDay, jakartaTime } from '../../serverTime';
import { pictureOf } from './catalogue';
import { ledgerOf, movementsOf, pointsOf } from './ledger';

/** As "2025/1/01". */
const day = text
  .regex(/^\d{4}\/[1-9]\d?\/\d\d$/)
  .transform((date) => jakartaDay(date.split('/').reverse().join('/')).getTime());
const PERIOD = { start_date: day, end_date: day, page: pageNumber };

const pageOf = <Entry extends { at: Date }>(
  entries: Entry[],
  { start_date, end_date, page }: Parsed<typeof PERIOD>,
  toRow: (entry: Entry) => object,
) => pageReply(entries.filter(({ at }) => +at >= start_date && +at < end_date + DAY_MS).map(toRow), page);

export const points = signedIn({
  'GET /v3/loyalty/my-point': ({ world, client }): RewardPoints => {
    const total = pointsOf(world, client);
    return {
      total_point: total,
      total_point_expiring: client.hasPast ? Math.floor(total / 10) : 0,
      expiring_period: `${world.now().getUTCFullYear()}-12-31`,
    };
  },

  'GET /v3/loyalty/reward-point-transaction-list': accepts({ query: PERIOD }, ({ world, client, query }) =>
    pageOf(movementsOf(world, client), query, (movement): PointTransaction => ({
      point: Math.abs(movement.points).toFixed(2),
      dr_cr: movement.points > 0 ? 1 : 2,
      created_date: jakartaTime(movement.at),
      description: movement.description,
    })),
  ),

  'GET /v3/loyalty/redeem-transaction-list': accepts({ query: PERIOD }, ({ world, client, origin, query }) =>
    pageOf(
      ledgerOf(world, client).redemptions,
      query,
      ({ at, reward, status, receipt }): RedeemTransaction => ({
        product_name: reward.name,
        product_images_data: [{ file_url: origin + pictureOf(reward) }],
        point: reward.price.toFixed(2),
        created_date: jakartaTime(at),
        status_name: status,
        shipping_method_name: reward.isDigital ? 'Digital' : 'Kurir',
        shipping_ekspedisi: receipt && 'Kilat Nusantara',
        shipping_resi: receipt,
        client_email: client.email,
      }),
    ),
  ),
});
