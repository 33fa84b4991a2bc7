import { Router } from 'express';
import { theme } from '@/ui/theme';
import { checkTransferLimits, virtualAccounts } from '../api/deposit/bankTransfers';
import { type Authorization, authorizations, decide, PROVIDERS } from '../api/deposit/ewallets';
import { BANKS, logoPath, OTHER_BANK } from '../api/deposit/guide';
import { credit, record } from '../api/deposit/ledger';
import { leastTransfer } from '../api/deposit/methods';
import type { Broker } from '../broker';
import type { Refusal } from '../refusal';
import { inAppFont } from './fonts';
import { Html, html } from './html';
import { page } from './page';

const svg = (width: number, content: string) =>
  `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${width} 40" width="${width}" height="40">${content}</svg>`;
const icon = (path: string, colour: string) =>
  `<rect width="40" height="40" rx="10" fill="${colour}"/><path transform="translate(8 8)" d="${path}" fill="none" stroke="#fff" stroke-width="2" stroke-linecap="round" stroke-linejoin="round"/>`;

const METHOD_ICONS = {
  virtual_account: 'M2 5h20v14H2zM2 10h20M6 15h4',
  bank: 'M3 9l9-6 9 6zM6 12v6M12 12v6M18 12v6M3 21h18',
  'e-wallet': 'M3 7h18v13H3V4h15v3M16 13.5h1',
};

const LOGOS = new Map<string, string>([
  ...Object.entries(METHOD_ICONS).flatMap(([code, path]): [string, string][] => [
    [code, svg(40, icon(path, theme.mainColor))],
    [`${code}-disabled`, svg(40, icon(path, theme.newsTime))],
  ]),
  ...PROVIDERS.map(({ name, colour }): [string, string] => [
    name,
    svg(40, icon(METHOD_ICONS['e-wallet'], colour)),
  ]),
  ...BANKS.map(({ name, colour }): [string, string] => [
    name,
    svg(
      140,
      icon(METHOD_ICONS.bank, colour) +
        inAppFont(`<text x="52" y="26" font-size="15" fill="${colour}">${name}</text>`),
    ),
  ]),
  [OTHER_BANK.name, svg(40, icon(METHOD_ICONS.bank, theme.metagroup))],
]);

/**
 * A frame on the app's own host has an opaque origin, and the app hears only the first page in it. So this
 * page stays: it sends its form by script, and reports the address to which that has led.
 */
const STAY_IN_FRAME = new Html(`<script>
if (origin === 'null')
  document.forms[0].onsubmit = async (event) => {
    event.preventDefault();
    const body = new URLSearchParams({ answer: event.submitter.value });
    ReactNativeWebView.postMessage((await fetch(location.href, { method: 'POST', body })).url);
  };
</script>`);

const providerPage = ({ kind, wallet: { provider }, facts }: Authorization) =>
  page(
    kind === 'link' ? `Hubungkan ${provider.name} ke QIVA` : `Bayar dengan ${provider.name}`,
    html`<img src="${logoPath(provider.name)}" alt="" width="56" height="56" />
      <div class="card">
        <table>
          ${Object.entries(facts).map(
            ([name, value]) =>
              html`<tr>
                <td>${name}</td>
                <th>${value}</th>
              </tr>`,
          )}
        </table>
      </div>
      <form method="post">
        <button name="answer" value="yes">${kind === 'link' ? 'Izinkan' : 'Bayar'}</button>
        <button name="answer" value="no" class="secondary">Tolak</button>
      </form>
      <p class="note"><br />Halaman simulasi: tidak ada uang sungguhan yang dipindahkan.</p>
      ${STAY_IN_FRAME}`,
  );

const RESULT_PAGE = page(
  'Kembali ke QIVA',
  html`<p>Anda dapat kembali ke aplikasi.</p>
    <script>
      if (parent !== window) ReactNativeWebView.postMessage(location.href);
    </script>`,
);

const bankPage = (number: string, amount: number, message: string) =>
  page(
    'Bank Simulasi',
    html`<p>Transfer ke Virtual Account <b>${number}</b></p>
      <form method="post">
        <label>Jumlah (IDR)<input name="amount" type="number" value="${amount}" required /></label>
        <button>Transfer</button>
      </form>
      <p role="status"><br />${message}</p>`,
  );

/** The e-wallet providers' pages, the web site's result page, and a bank that pays into virtual accounts. */
export const depositPages = (broker: Broker) =>
  Router()
    .get('/site/deposit/logos/:name.svg', ({ params }, res, next) => {
      const logo = LOGOS.get(params.name);
      if (logo) res.type('svg').send(logo);
      else next();
    })
    .all('/site/deposit/provider/:reference', ({ method, params: { reference }, body }, res, next) => {
      const authorization = authorizations(broker.world).get(reference);
      if (!authorization) return next();
      if (method !== 'POST') return void res.type('html').send(providerPage(authorization));
      const outcome = Number(decide(authorization, body.answer === 'yes'));
      res.set('Access-Control-Allow-Origin', '*');
      res.redirect(303, `/site/re?d=ewallet_${authorization.kind}_result&s=${outcome}&r=${reference}`);
    })
    .get('/site/re', (_req, res) => {
      res.set('Access-Control-Allow-Origin', '*').type('html').send(RESULT_PAGE);
    })
    .all('/site/deposit/bank/:number', ({ method, params: { number }, body }, res, next) => {
      const { world } = broker;
      const owner = virtualAccounts(world).get(number);
      if (!owner) return next();
      const pay = (amount: number) => {
        const { client, account } = owner;
        try {
          checkTransferLimits(account, 'IDR', amount);
        } catch (refusal) {
          return (refusal as Refusal).message;
        }
        const deposit = record(world, client, {
          account,
          method: 'Virtual Account',
          currency: 'IDR',
          amount,
        });
        deposit.status = 'Diproses';
        world.backOffice.schedule(() => credit(world, client, deposit));
        return 'Transfer berhasil. Dana masuk dalam beberapa detik.';
      };
      const isPaying = method === 'POST';
      const message = isPaying ? pay(Number(body.amount)) : '';
      const amount = isPaying
        ? Number(body.amount)
        : Math.max(1_625_000, leastTransfer(owner.account, 'IDR'));
      res.type('html').send(bankPage(number, amount, message));
    });
