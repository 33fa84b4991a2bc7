import type { QobChallengeProgress, QobChallengeStatus } from '@/model/campaigns';
import { accepts, id, oneOf } from '../../http/fields';
import { signedIn } from '../../http/operations';
import type { Account } from '../../market/account';
import { remember } from '../../memory';
import { refuseUnless } from '../../refusal';
import type { World } from '../../world';
import { ownLiveAccount } from '../accounts/ownAccount';
import { campaignRefusal, daysBefore, daysLeft, lotsTraded, stepsReached } from './campaigns';

const TARGET_LOTS = 5;
const POINTS_PER_LOT = 500;
const MIN_BALANCE = 1000;

/** By login. */
const participants = remember(
  (world: World) =>
    new Map<string, { since: Date; isHidden?: boolean }>([
      ['700201', { since: daysBefore(world.now(), 9.5) }],
    ]),
);

const STEPS = Array.from({ length: TARGET_LOTS }, (_, step) => ({ lots: step + 1, points: POINTS_PER_LOT }));

/** The reward points that the challenge has brought an account. */
export const challengePoints = (world: World, account: Account) => {
  const participation = participants(world).get(account.login);
  return participation ? stepsReached(account, participation.since, STEPS) : [];
};

const ofAccount = { account_mode: oneOf('LIVE'), account_id: id };

const participationOf = (world: World, { login }: Account) => {
  const participation = participants(world).get(login);
  refuseUnless(participation, 'Akun Anda belum terdaftar di Trading Challenge.');
  return participation;
};

const statusOf = (world: World, account: Account): QobChallengeStatus => {
  const participation = participants(world).get(account.login);
  if (!participation) return { internal_code: account.balance >= MIN_BALANCE ? 'eligible' : 'not_eligible' };
  return {
    internal_code: 'already_registered',
    result_data: { participant_id: account.id, is_hide_to_client: participation.isHidden ? 1 : 0 },
  };
};

/** The trading challenge: five lots within thirty days. */
export const challenge = signedIn({
  'GET /v3/campaign-promo/check-qob-challenge-status': accepts(
    { query: ofAccount },
    ({ world, client, query }) => statusOf(world, ownLiveAccount(client, query.account_id)),
  ),

  'POST /v3/campaign-promo/register-qob-challenge': accepts(
    { json: ofAccount },
    ({ world, client, body }) => {
      const account = ownLiveAccount(client, body.account_id);
      const code = statusOf(world, account).internal_code;
      if (code === 'already_registered')
        throw campaignRefusal(
          code,
          'Anda Sudah Terdaftar',
          'Akun ini sudah mengikuti QIVA Trading Challenge.',
        );
      if (code === 'not_eligible')
        throw campaignRefusal(
          code,
          'Akun Belum Memenuhi Syarat',
          'Trading Challenge dapat diikuti oleh Akun Live dengan balance minimal $1,000.',
        );
      participants(world).set(account.login, { since: world.now() });
      return {
        title: 'Challenge Dimulai!',
        description: `Trading hingga ${TARGET_LOTS} lot dalam 30 hari dan raih ${TARGET_LOTS * POINTS_PER_LOT} Poin Rewards.`,
      };
    },
  ),

  'GET /v3/campaign-promo/qob-challenge-progress': accepts(
    { query: ofAccount },
    ({ world, client, query }): QobChallengeProgress => {
      const account = ownLiveAccount(client, query.account_id);
      const { since } = participationOf(world, account);
      const lots = lotsTraded(account, since);
      const days = daysLeft(since, world.now());
      return {
        percentage_progress: Math.min(100, Math.round((lots / TARGET_LOTS) * 10_000) / 100),
        total_lot_side_occured: lots,
        days_left: days,
        badge_title: days ? `${days} hari lagi` : 'Berakhir',
        target_lot_breakdown: Array.from({ length: TARGET_LOTS + 1 }, (_, step) => ({
          step_lot: step,
          is_achieve: lots >= step,
          label: `${step} Lot`,
        })),
      };
    },
  ),

  'POST /v3/campaign-promo/hide-qob-challenge-progress': accepts(
    { json: { participant_id: id } },
    ({ world, client, body }) => {
      participationOf(world, ownLiveAccount(client, body.participant_id)).isHidden = true;
      return {};
    },
  ),
});
