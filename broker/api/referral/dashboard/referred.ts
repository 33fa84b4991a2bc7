import type { ReferralTrade } from '@/model/partners';
import type { Client } from '../../../clients';
import { type Account, type ClosedOrder, isPending, type Order } from '../../../market/account';
import { cents, currentPrice, net } from '../../../market/money';
import { remember } from '../../../memory';
import { jakartaTime } from '../../../serverTime';
import type { World } from '../../../world';
import { type Network, NOT_CLOSED, statusOfAccount, sum } from './network';
import { partnerOf, statusOf } from './partner';

const referrer = remember((_client: Client) => ({ partner: undefined as Client | undefined }));

export const hasReferrer = (client: Client) => !!referrer(client).partner;

/** The accounts whose data the referring partner may see. */
export const consentedAccounts = remember((_client: Client) => new Set<string>());

/** The active partner whose links end in this alias. */
export const partnerBehind = (world: World, alias = '') =>
  world.clients.find(
    (client) =>
      statusOf(client) === 'active' && partnerOf(client).alias.toLowerCase() === alias.toLowerCase(),
  );

/** A client who registers with a partner's code becomes that partner's lead. */
export const addLead = (world: World, partner: Client, client: Client) => {
  referrer(client).partner = partner;
  const { leads, defaultMarkup } = partnerOf(partner);
  const { user } = client;
  const { user_id, mobile_phone } = user.personal_info;
  const isClient = () => user.customer_info?.lifecycle_code === 'CLIENT';
  leads.unshift({
    id: user_id,
    client_id: user_id,
    mobile_phone,
    created_date: jakartaTime(world.now()),
    get first_name() {
      return user.personal_info.name;
    },
    get email() {
      return client.email;
    },
    get lifecycle_name() {
      return isClient() ? 'Client' : 'DEMO';
    },
    get lead_status_name() {
      return isClient() ? 'Active' : 'Belum Lengkap';
    },
    get is_show_setting_lead() {
      return !isClient();
    },
    markup_commission: defaultMarkup,
    take: 20,
    minimum_commission_percentage_take: 10,
    recom_commission_percentage_take: 20,
  });
};

/** A lead's live account is listed among the accounts of the partner's clients. */
export const addReferredAccount = (world: World, client: Client, account: Account) => {
  const { partner } = referrer(client);
  if (!partner) return;
  const { accounts, leads } = partnerOf(partner);
  const lead = leads.find(({ client_id }) => client_id === client.user.personal_info.user_id);
  accounts.unshift({
    id: account.id,
    account: account.login,
    name: client.user.personal_info.name,
    email: client.email,
    type: account.type,
    created: jakartaTime(world.now()),
    owner: client,
    markup: lead?.markup_commission ?? 0,
    canSetMarkup: false,
    get status() {
      return statusOfAccount(account.status);
    },
    get hasConsent() {
      return consentedAccounts(client).has(account.login);
    },
    get trades() {
      return tradesOf(account, world);
    },
  } satisfies Network['accounts'][number]);
};

/** The newest first, and last what the client has paid in. Together they make the equity. */
const tradesOf = (account: Account, { market }: World): ReferralTrade[] => {
  const trade = (order: Order, ending: Pick<ReferralTrade, 'close_time' | 'close_price' | 'pl'>) => ({
    cmd_name: order.side.toUpperCase(),
    symbol: order.code,
    lot: order.lots,
    open_time: jakartaTime(order.opened),
    open_price: order.price,
    ...ending,
  });
  const isFilled = ({ ending }: ClosedOrder) => !ending;
  const closed = account.history.filter(isFilled).map((order) =>
    trade(order, {
      close_time: jakartaTime(order.closed),
      close_price: order.closePrice,
      pl: cents(order.gross + order.commission + order.swap),
    }),
  );
  const open = account.orders
    .filter((order) => !isPending(order))
    .map((order) =>
      trade(order, {
        close_time: NOT_CLOSED,
        close_price: currentPrice(order, market),
        pl: net(order, account, market),
      }),
    );
  const trades = [...open, ...closed].sort((a, b) => b.open_time.localeCompare(a.open_time));
  const paidIn = cents(account.balance - sum(closed.map(({ pl }) => pl)));
  if (!paidIn) return trades;
  const open_time = trades.at(-1)?.open_time ?? jakartaTime(market.now());
  const deposit = { cmd_name: 'BALANCE', symbol: '', lot: 0, open_price: 0, close_price: 0 };
  return [...trades, { ...deposit, open_time, close_time: open_time, pl: paidIn }];
};
