import { z } from 'zod';
import type { CommissionRow, ReferralClient, ReferralLead, SubReferralMember } from '@/model/partners';
import type { Client } from '../../../clients';
import { accepts, id, oneOf, text } from '../../../http/fields';
import { signedIn } from '../../../http/operations';
import { pageNumber, pageReply } from '../../../http/paging';
import { sendMail } from '../../../mails';
import { refuseUnless } from '../../../refusal';
import { CODE } from '../../auth/otp';
import { ACCOUNT_TYPES } from '../../ekyc/accountTypes';
import { RUPIAH_PER_DOLLAR } from '../../funds/terms';
import { type Network, sum } from './network';
import { activePartner, partnerOf, rebateOf } from './partner';

type Account = Network['accounts'][number];
type Range = { start_date: string; end_date: string };

const range = { start_date: z.iso.date(), end_date: z.iso.date() };
const search = { search_query: text.optional(), page: pageNumber };

const matches = (query = '', ...fields: string[]) =>
  fields.some((field) => field.toLowerCase().includes(query.trim().toLowerCase()));

const tradesIn = ({ trades }: Account, { start_date, end_date }: Range) =>
  trades.filter(({ open_time }) => open_time >= start_date && open_time.slice(0, 10) <= end_date);

const ownAccount = (client: Client, number: string) => {
  const account = activePartner(client).accounts.find((one) => one.account === number);
  refuseUnless(account, 'Klien tidak ditemukan.');
  return account;
};

const sharedAccount = (client: Client, number: string) => {
  const account = ownAccount(client, number);
  refuseUnless(account.hasConsent, 'Klien belum menyetujui untuk menampilkan data transaksinya.');
  return account;
};

const clientRow = (account: Account) =>
  ({
    id: account.id,
    client_first_name: account.name,
    account: account.account,
    transaction_type_name: account.type,
    commission_markup: account.markup,
    total_lot: sum(account.trades.map(({ lot }) => lot)),
    created_date: account.created,
    last_trade: account.trades.find(({ lot }) => lot > 0)?.open_time ?? '',
    status_label: account.status,
    is_show_setting_markup: account.canSetMarkup,
    is_show_trade_history: account.trades.length > 0,
    is_agree_agreement: account.hasConsent,
  }) satisfies ReferralClient;

const commissionRow = (account: Account, period: Range, rebate: number) => {
  const { commission = 0 } = ACCOUNT_TYPES.find(({ account_type }) => account_type === account.type) ?? {};
  const perLot = (commission * RUPIAH_PER_DOLLAR * rebate) / 100;
  const trades = tradesIn(account, period).filter(({ lot }) => lot > 0);
  const days = [...new Set(trades.map(({ open_time }) => open_time.slice(0, 10)))].map((date) => {
    const total_lot = sum(trades.filter(({ open_time }) => open_time.startsWith(date)).map(({ lot }) => lot));
    return { date, total_lot, net_commission_amount: Math.round(total_lot * perLot) };
  });
  return {
    client_first_name: account.name,
    client_email: account.email,
    account: account.account,
    transaction_type_name: account.type,
    total_lot: sum(days.map((day) => day.total_lot)),
    net_commission_amount: sum(days.map((day) => day.net_commission_amount)),
    description: `Komisi dari ${trades.length} transaksi`,
    detail: { data: days },
  } satisfies CommissionRow;
};

export const partnerLists = signedIn({
  'GET /v3/referral/my-clients': accepts(
    { query: { ...search, order: oneOf('created_date', 'last_trade', 'total_lot').default('created_date') } },
    ({ client, query: { order, search_query, page } }) => {
      const rows = partnerOf(client)
        .accounts.filter(({ name, account }) => matches(search_query, name, account))
        .map(clientRow)
        .sort((a, b) => (order === 'total_lot' ? b[order] - a[order] : b[order].localeCompare(a[order])));
      return pageReply(rows, page);
    },
  ),

  'GET /v3/referral/my-leads': accepts(
    { query: { ...search, order: oneOf('created_date', 'first_name', 'email') } },
    ({ client, query: { order, search_query, page } }) => {
      const { leads, referralId } = partnerOf(client);
      const rows = leads
        .filter(({ first_name, email }) => matches(search_query, first_name, email))
        .sort((a, b) => a[order].localeCompare(b[order]) * (order === 'created_date' ? -1 : 1))
        .map(({ take: _take, ...lead }): ReferralLead => ({ ...lead, referral_id: referralId }));
      return pageReply(rows, page);
    },
  ),

  'GET /v3/referral/my-sub-referral': accepts({ query: { page: pageNumber } }, ({ client, query }) => {
    const rows = partnerOf(client).subReferrals.map((member): SubReferralMember => {
      const { take: _take, markup_commission, ...rest } = member;
      const { minimum_commission_percentage_take, recom_commission_percentage_take, ...row } = rest;
      const shares = { minimum_commission_percentage_take, recom_commission_percentage_take };
      return {
        ...row,
        referral_setting_gold_commission: {
          referral_id: row.id,
          rebate: '20%',
          markup_commission,
          ...shares,
        },
      };
    });
    return pageReply(rows, query.page);
  }),

  'GET /v3/referral/my-commission': accepts({ query: { ...range, ...search } }, ({ client, query }) => {
    const all = partnerOf(client)
      .accounts.map((account) => commissionRow(account, query, rebateOf(client)))
      .filter(({ total_lot }) => total_lot > 0);
    const rows = all.filter((row) => matches(query.search_query, row.client_first_name, row.account));
    const total_net_commission_amount = sum(all.map((row) => row.net_commission_amount));
    return pageReply(rows, query.page, { summary: { total_net_commission_amount } });
  }),

  'GET /v3/referral/live-account-trade-summary': accepts({ query: { account: id } }, ({ client, query }) => {
    const { name, trades } = sharedAccount(client, query.account);
    return { client_name: name, equity: sum(trades.map(({ pl }) => pl)) };
  }),

  'GET /v3/referral/live-account-trade-history': accepts(
    { query: { ...range, account: id, page: pageNumber } },
    ({ client, query }) => pageReply(tradesIn(sharedAccount(client, query.account), query), query.page),
  ),

  /** Generated clients, who can't sign in, consent by themselves a little later. The others get a mail. */
  'POST /v3/referral/referral-send-email-agreement': accepts(
    { json: { account: id } },
    ({ world, client, body, origin }) => {
      const account = ownAccount(client, body.account);
      const { owner } = account;
      refuseUnless(account.status.code === 'active', 'Akun klien belum aktif.');
      refuseUnless(!account.hasConsent, 'Klien sudah memberikan persetujuan.');
      if (owner) {
        owner.accounts[account.account]!.flags.is_under_referral = true;
        const link = `kzap://homepage_referral_dt?key_code=${CODE}`;
        sendMail(world, owner, origin, { subject: 'Persetujuan Menampilkan Data Pribadi', link });
      } else
        world.backOffice.schedule(() => {
          account.hasConsent = true;
        });
      return {};
    },
  ),
});
