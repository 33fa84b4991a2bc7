import type { FinishReply } from '@/model/registration';
import { accountsOf, type Client } from '../../clients';
import { liveAccount, microAccount } from '../../fixtures/accounts';
import { accepts, anyText, id, oneOf, text } from '../../http/fields';
import { Reply, signedIn } from '../../http/operations';
import type { Account } from '../../market/account';
import { remember } from '../../memory';
import { refuseUnless } from '../../refusal';
import type { World } from '../../world';
import { addLead, addReferredAccount, hasReferrer, partnerBehind } from '../referral/dashboard/referred';
import { applicationOf, startedApplication } from './application';
import { FULL_DOCUMENTS, isSimple, SIMPLE_DOCUMENTS } from './documents';
import { askForBankData } from './feedback';
import { type FormName, isComplete } from './forms';
import { approve, inviteToCall, pendingVerification, startVerification } from './verification';

/** What a full application needs besides the identity form. */
const FULL_FORMS: FormName[] = [
  'data-pribadi',
  'tujuan',
  'profile-job',
  'profile-income',
  'profile-emergency',
  'profile-bank',
];

const counter = remember((_world: World) => ({ accounts: 0 }));
/** The account of the latest application. It is added to the client once the application is finished. */
const latest = remember((_client: Client): { account?: Account } => ({}));
const isOpened = (client: Client, { login }: Account) => login in client.accounts;

const checkComplete = (client: Client, identity: 'simple-cdd' | 'standard-cdd' | 'upgrade-cdd') => {
  const application = applicationOf(client);
  const simple = identity === 'simple-cdd';
  const forms: FormName[] = [identity, ...(simple ? (['profile-bank'] as const) : FULL_FORMS)];
  refuseUnless(
    (simple ? SIMPLE_DOCUMENTS : FULL_DOCUMENTS).every((name) => application.documents[name]),
    'Foto dokumen Anda belum lengkap.',
  );
  refuseUnless(
    forms.every((name) => isComplete(name, application)),
    'Data pendaftaran Anda belum lengkap.',
  );
};

const saveAccount = (world: World, client: Client) => {
  const { request, consent } = startedApplication(client);
  const saved = latest(client);
  if (request) {
    checkComplete(client, isSimple(client) ? 'simple-cdd' : 'standard-cdd');
    refuseUnless(consent, 'Anda perlu menyetujui perjanjian terlebih dahulu.');
    const unfinished = saved.account && !isOpened(client, saved.account) ? saved.account : undefined;
    const number = unfinished?.id ?? 4500 + ++counter(world).accounts;
    const {
      account_type: type,
      cdd_type,
      commission,
      rebate,
      hasRewards,
      firstDeposit,
    } = request.accountType;
    const open = cdd_type === 'simple_cdd' ? microAccount : liveAccount;
    saved.account = open({
      id: number,
      login: String(696_000 + number),
      balance: 0,
      type,
      commission,
      rebate,
      hasRewards,
      firstDeposit,
      status: 'process',
      password: request.password,
    });
  }
  refuseUnless(saved.account, 'Pilih jenis Akun Live terlebih dahulu.');
  return saved.account;
};

const finishApplication = (world: World, client: Client, liveId: string, simple: boolean) => {
  const { account } = latest(client);
  refuseUnless(account && String(account.id) === liveId, 'Akun tidak ditemukan.');
  if (isOpened(client, account)) return account;
  refuseUnless(simple === isSimple(client), 'Jenis pendaftaran tidak sesuai.');

  client.accounts[account.login] = account;
  addReferredAccount(world, client, account);
  const application = applicationOf(client);
  Object.assign(application, {
    request: undefined,
    consent: undefined,
    completedAs: simple ? 'simple_cdd' : 'full_cdd',
  });
  const verification = startVerification(client, account, simple ? 'verified' : 'awaitingCall');
  const { full_name, bank_account_name } = application.answers;
  if (String(bank_account_name).toLowerCase() !== String(full_name).toLowerCase())
    askForBankData(world, client, verification);
  if (!simple) inviteToCall(world, client, verification);
  approve(world, client, verification);
  return account;
};

const finishUpgrade = (world: World, client: Client, liveId: string) => {
  const account = accountsOf(client, 'live').find((one) => String(one.id) === liveId);
  refuseUnless(account, 'Akun tidak ditemukan.');
  if (needsUpgrade(client)) {
    checkComplete(client, 'upgrade-cdd');
    applicationOf(client).completedAs = 'full_cdd';
    const { feedback } = pendingVerification(client) ?? {};
    const verification = startVerification(client, account, 'awaitingCall');
    verification.feedback = feedback;
    inviteToCall(world, client, verification);
  }
  return account;
};

export const needsUpgrade = (client: Client) => applicationOf(client).completedAs === 'simple_cdd';

const idsOf = (account: Account) => ({ live_id: account.id, process_id: account.id });
const link = anyText.nullable().optional();

/** The end of an application. Saving or finishing it again answers with the same account. */
export const closing = signedIn({
  'POST /v3/ekyc/save-account': accepts(
    {
      query: { alias: anyText.optional(), alias_type: oneOf('', 'sales', 'referral').optional() },
      json: {
        registration_via: text,
        utm_source: link,
        utm_medium: link,
        utm_content: link,
        utm_campaign: link,
        utm_term: link,
        gclid: link,
        m: link,
        hutk: oneOf(''),
        ipAddress: oneOf(''),
        pageUrl: oneOf(''),
        pageName: oneOf(''),
      },
    },
    ({ world, client, query }) => {
      const data = idsOf(saveAccount(world, client));
      const partner = partnerBehind(world, query.alias);
      if (partner && partner !== client && !hasReferrer(client)) addLead(world, partner, client);
      return { data };
    },
  ),

  'GET /v3/ekyc/finish': accepts(
    { query: { type_page: oneOf('simple_cdd', 'full_cdd', 'upgrade_cdd'), live_id: id } },
    ({ world, client, query: { type_page, live_id } }): FinishReply => {
      const account =
        type_page === 'upgrade_cdd'
          ? finishUpgrade(world, client, live_id)
          : finishApplication(world, client, live_id, type_page === 'simple_cdd');
      const isApproved = account.status === 'active';
      return {
        info: { account: account.login, is_auto_approve: isApproved },
        content_text: isApproved
          ? '<p>Akun Live Anda sudah aktif. Lakukan deposit untuk mulai trading, dan lengkapi dokumen Anda untuk menikmati seluruh layanan QIVA.</p>'
          : '<p>Data Anda sedang kami periksa. Hasilnya akan kami sampaikan melalui notifikasi.</p>',
        data: idsOf(account),
      };
    },
  ),

  /** Status 1 asks for the upgrade of a simple account. */
  'GET /v3/ekyc/cek-upgrade-cdd': accepts(
    { query: { account: text.optional(), account_mode: oneOf('live', 'demo').optional() } },
    ({ client, query }) => {
      const account = accountsOf(client, 'live').find(({ login }) => login === query.account);
      const { nationality_type_id } = applicationOf(client);
      return new Reply({
        status: account && needsUpgrade(client) ? 1 : 0,
        data: { info_account: { nationality_type_id, live_id: account?.id } },
      });
    },
  ),
});
