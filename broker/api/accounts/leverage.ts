import { PLATFORM_VALUE } from '@/config/constants';
import type { LeverageAgreement } from '@/model/accountList';
import type { Client } from '../../clients';
import { LEVERAGE_ADDENDUM } from '../../fixtures/agreements/leverageAddendum';
import { accepts, id, oneOf } from '../../http/fields';
import { signedIn } from '../../http/operations';
import { notify } from '../../inbox';
import type { Account } from '../../market/account';
import { figures } from '../../market/money';
import { refuseUnless } from '../../refusal';
import type { World } from '../../world';
import { profileOf } from '../profile/profileRecord';
import { ownLiveAccount } from './ownAccount';

const MIN_BALANCE = 1000;

export const leverageOf = ({ isHighLeverage }: Account) =>
  isHighLeverage
    ? { leverage_status_id: '2', leverage_description: '1:400' }
    : { leverage_status_id: '1', leverage_description: '1:100' };

const checkEligible = (account: Account) =>
  refuseUnless(account.status === 'active' && account.balance >= MIN_BALANCE, 'Akun tidak memenuhi syarat.', {
    description: { id: 'High Leverage tersedia untuk Akun Live aktif dengan balance minimal $1,000.' },
  });

const toSwitchOn = (client: Client, liveId: string) => {
  const account = ownLiveAccount(client, liveId);
  refuseUnless(!account.isHighLeverage, 'High Leverage sudah aktif pada akun ini.');
  checkEligible(account);
  return account;
};

const toSwitchOff = (world: World, client: Client, liveId: string) => {
  const account = ownLiveAccount(client, liveId);
  refuseUnless(account.isHighLeverage, 'High Leverage tidak aktif pada akun ini.');
  refuseUnless(
    figures({ ...account, isHighLeverage: false }, world.market).free >= 0,
    'Free margin tidak mencukupi untuk leverage 1:100. Tutup sebagian posisi Anda terlebih dahulu.',
  );
  return account;
};

const read = { query: { live_id: id } };
const change = { live_id: id, created_via: oneOf(PLATFORM_VALUE) };

export const leverage = signedIn({
  'GET /v3/request-leverage/leverage-attributes': accepts(read, ({ client, query }) => {
    const account = ownLiveAccount(client, query.live_id);
    if (!account.isHighLeverage) checkEligible(account);
    return leverageOf(account);
  }),

  'GET /v3/request-leverage/activate-attributes': accepts(read, ({ client, query }): LeverageAgreement => {
    toSwitchOn(client, query.live_id);
    const { name } = client.user.personal_info;
    return {
      high_leverage_agreement: LEVERAGE_ADDENDUM,
      identity_type_name: 'KTP',
      identity_no: String(profileOf(client).personal_identity_no),
      client_full_name: name,
    };
  }),

  'POST /v3/request-leverage/activate-submit': accepts(
    { json: { ...change, is_agree: oneOf(0, 1) } },
    ({ world, client, body }) => {
      const account = toSwitchOn(client, body.live_id);
      refuseUnless(body.is_agree, 'Anda perlu menyetujui perjanjian adendum.');
      account.isHighLeverage = true;
      const message = `Rasio leverage pada akun ${account.login} telah berubah menjadi <strong>1:400</strong>.`;
      notify(world, client, {
        type: 'account',
        subject: 'High Leverage Aktif',
        message: `<p>${message}</p>`,
      });
      return { description: { id: message } };
    },
  ),

  'GET /v3/request-leverage/disabled-attributes': accepts(read, ({ world, client, query }) =>
    leverageOf(toSwitchOff(world, client, query.live_id)),
  ),

  'POST /v3/request-leverage/disabled-submit': accepts({ json: change }, ({ world, client, body }) => {
    toSwitchOff(world, client, body.live_id).isHighLeverage = false;
    return {};
  }),
});
