import { accepts, id, numeric } from '../../http/fields';
import { Reply, signedIn } from '../../http/operations';

export const competition = signedIn({
  'GET /v3/trading-competition': () => ({ id: 12, is_allow_register: true, is_already_register: false }),

  'GET /v3/trading-competition/leaderboard': accepts(
    { query: { trading_competition_id: id, limit: numeric } },
    () => new Reply({ status: 1, data: [], my_data: [] }),
  ),
});
