import { act, fireEvent, screen } from '@testing-library/react-native';
import type { ComponentType } from 'react';
import { getCurrentRoute, navigate, type ParamsOf, reset, type RouteName } from '@/services/navigation';
import { sessionScope } from '@/services/scopes';
import { leaveSession } from '@/services/storedSession/end';
import {
  advanceTime,
  type Answer,
  done,
  general,
  pressButton,
  renderRoute,
  resetApp,
  serve,
  signedIn,
} from '@/services/testing';
import { store } from '@/store';
import { saveReferralForm } from '@/store/general';
import { openAgreementReferral } from '@/store/overlays';
import { renderContentHtml } from './agreements/agreementHtml';
import ReferralAgreement from './agreements/ReferralAgreement';
import RegisterReferralAgreement from './agreements/RegisterReferralAgreement';
import { AgreementReferralBottomSheet } from './consent/AgreementReferralBottomSheet';
import ReferralStatus from './programme/ReferralStatus';
import ReferralDocuments from './registration/ReferralDocuments';
import RegisterReferral from './registration/RegisterReferral';

jest.mock('@/ui/html/Html', () => ({ Html: () => null, loadHtmlRenderer: async () => {} }));
jest.useFakeTimers();

const lastPart = ({ address }: { address: string }) => new URL(address).pathname.split('/').pop();
const press = (name: string | RegExp) => pressButton(name, 1200);
const open = async (route: RouteName, page: ComponentType, params?: object) => {
  renderRoute(route, { [route]: page }, params);
  await advanceTime(100);
  await advanceTime(100);
};
const agreement = {
  agreement_code: 'referral-agreement',
  label: 'Perjanjian',
  body: '<p>Isi</p>',
  body_bohay: ['Isi'],
};

beforeEach(async () => {
  resetApp();
  await signedIn();
});

test('names go into an agreement literally, and only at their first place', () => {
  const form = { first_name: '<b>$& {alamat}', domisili_address: 'Jl.  Dago' };
  expect(renderContentHtml({ ...agreement, body: '{name}|{name}|{alamat}|{tipe_identitas}' }, form)).toBe(
    '&#60;b&#62;$&#38; {alamat}|{name}|Jl. Dago|PASPOR',
  );
});

test.each<[RouteName, ComponentType]>([
  ['RegisterReferralAgreement', RegisterReferralAgreement],
  ['ReferralAgreement', ReferralAgreement],
  ['ReferralStatus', ReferralStatus],
])('%s without its data leads to the programme and sends nothing', async (route, page) => {
  const received = serve(() => done());
  await open(route, page);
  expect([getCurrentRoute()?.name, received]).toEqual(['ProgramReferral', []]);
});

test.each<[string, Answer, string]>([
  ['allowed', done({ is_allowed_register: false }), 'RegisterReferralAgreement'],
  ['refused but allowed', [400, { errors: { is_allowed_register: true } }], 'RegisterReferralAgreement'],
  ['refused', [200, { status: 0, errors: { message: { id: 'Terpakai.' } } }], 'RegisterReferral'],
  ['lost', 'unreachable', 'RegisterReferral'],
])('the form goes on only with its phone check: %s', async (_case, phoneCheck, route) => {
  serve((path) => {
    if (path.endsWith('submission-attributes')) return done({ file_upload_identity: { value: 'ktp.jpg' } });
    return path.endsWith('phone-number') ? phoneCheck : done([]);
  });
  await open('RegisterReferral', RegisterReferral);
  await press('Lanjut');
  expect(getCurrentRoute()?.name).toBe(route);
});

test('a late suggestion doesn’t replace the alias that was typed or sent meanwhile', async () => {
  const answers: ((answer: Answer) => void)[] = [];
  serve((path) => {
    if (path.endsWith('submission-attributes')) return done({ file_upload_identity: { value: 'ktp.jpg' } });
    if (path.endsWith('generate-alias')) return new Promise<Answer>((resolve) => answers.push(resolve));
    return path.endsWith('phone-number') ? [200, { status: 0 }] : done([]);
  });
  await open('RegisterReferral', RegisterReferral);
  const alias = () => screen.getByTestId('inp_alias_link');
  for (const [change, expected] of [
    [() => fireEvent.changeText(alias(), 'ayu'), 'ayu'],
    [() => {}, 'usulan 2'],
    [() => press('Lanjut'), 'usulan 2'],
  ] as const) {
    await press('GENERATE');
    await change();
    answers.at(-1)!(done({ alias_link: `usulan ${answers.length}` }));
    await advanceTime(0);
    expect(alias()).toHaveProp('value', expected);
  }
});

test('a refused application keeps its page and its form, and can be sent again', async () => {
  let answer: Answer = [200, { status: 0 }];
  const received = serve((path) =>
    path.endsWith('submission') ? answer : done({ agreement_list: [agreement] }),
  );
  store.dispatch(saveReferralForm({ first_name: 'Budi' }));
  await open('RegisterReferralAgreement', RegisterReferralAgreement);
  await press('Saya Mengerti');
  expect(general().createReferral.form).toEqual({ first_name: 'Budi' });

  answer = done();
  await press('Saya Mengerti');
  const attempt = ['referral-submission-agreement', 'referral-submission'];
  expect(received.slice(1).map(lastPart)).toEqual([...attempt, ...attempt]);
  expect([getCurrentRoute()?.name, general().createReferral.form]).toEqual(['ReferralStatus', {}]);
});

test('an old partner’s renewal waits out a double tap, and stops at a refused consent', async () => {
  const received = serve((_path, { method }) =>
    method === 'GET' ? done({ agreement_list: [agreement, agreement, agreement] }) : [200, { status: 0 }],
  );
  await open('ReferralAgreement', ReferralAgreement, { referral_agreement_type: 'old' });
  fireEvent.press(screen.getByRole('button', { name: 'Saya Mengerti' }));
  await press('Saya Mengerti');
  expect(received).toHaveLength(1);
  await press('Saya Mengerti');
  expect(received.slice(1).map(lastPart)).toEqual(['referral-active-submission-agreement']);
});

test('documents are sent only once all that were asked for are there', async () => {
  const received = serve(() => done());
  const documents = ['file_upload_identity', 'file_upload_npwp'];
  await open('referralDocuments', ReferralDocuments, { documents, data: {}, attributesData: { id: 4 } });
  for (const name of [/Foto KTP/, /Foto NPWP/]) {
    await press('Kirim');
    await press(name);
    act(() =>
      general().imageSourceModal.callback({ uri: 'file:///a.jpg', type: 'image/jpeg', name: 'a.jpg' }),
    );
  }
  expect(received).toEqual([]);
  await press('Kirim');
  expect(getCurrentRoute()?.name).toBe('SuksesReupload');
});

test('a photo isn’t taken over to the next request, which a link brings', async () => {
  serve(() => done());
  const requestOf = (id: number) => ({
    documents: ['file_upload_identity'],
    data: {},
    attributesData: { id },
  });
  await open('referralDocuments', ReferralDocuments, requestOf(4));
  await press(/Foto KTP/);
  act(() => general().imageSourceModal.callback({ uri: 'file:///a.jpg', type: 'image/jpeg', name: 'a.jpg' }));
  expect(screen.getByLabelText('Sudah difoto')).toBeTruthy();
  act(() => navigate('referralDocuments', requestOf(5) as ParamsOf<'referralDocuments'>));
  await advanceTime(0);
  expect(screen.queryByLabelText('Sudah difoto')).toBeNull();
});

describe.each<[RouteName, ComponentType, object, () => Promise<void>]>([
  ['RegisterReferralAgreement', RegisterReferralAgreement, {}, () => press('Saya Mengerti')],
  [
    'ReferralAgreement',
    ReferralAgreement,
    { data: {} },
    async () => {
      for (const _step of [1, 2, 3]) await press('Saya Mengerti');
    },
  ],
  [
    'referralDocuments',
    ReferralDocuments,
    { documents: ['file_upload_npwp'], data: {}, attributesData: { id: 4 } },
    async () => {
      await press(/Foto NPWP/);
      act(() => general().imageSourceModal.callback({ uri: 'file:///a.jpg', type: 'image/jpeg', name: 'a' }));
      await press('Kirim');
    },
  ],
])('%s, while its first request is under way,', (route, page, params, send) => {
  const answerAfter = async (meanwhile: () => void, answer: Answer) => {
    let resolve!: (answer: Answer) => void;
    const promise = new Promise<Answer>((settle) => (resolve = settle));
    const agreement_list = Array(route === 'ReferralAgreement' ? 3 : 1).fill(agreement);
    const received = serve((_path, { method }) => (method === 'GET' ? done({ agreement_list }) : promise));
    store.dispatch(saveReferralForm({ first_name: 'Budi' }));
    await open(route, page, params);
    await send();
    act(meanwhile);
    resolve(answer);
    await advanceTime(1200);
    return received.filter(({ address, method }) => method === 'POST' && /referral|feedback/.test(address));
  };
  const leave = () => reset('settings');

  it('is left: a success is told, and takes nobody off their page', async () => {
    await answerAfter(leave, done());
    expect(general().toastController.message).toMatch(/berhasil/i);
    expect(getCurrentRoute()?.name).toBe('settings');
  });

  it('is left: a refusal is told', async () => {
    await answerAfter(leave, [200, { status: 0, errors: { message: { id: 'Ditolak.' } } }]);
    expect(general().alertBottomSheet.description).toBe('Ditolak.');
  });

  it('gets a 401: the login opens, and nothing more is sent', async () => {
    const sent = await answerAfter(() => {}, [401, { errors: { redirect_to: 'LOGIN_PAGE' } }]);
    expect([getCurrentRoute()?.name, sent.length, general().createReferral.form]).toEqual(['Login', 1, {}]);
  });

  it('sends nothing more into the next session', async () => {
    expect(await answerAfter(sessionScope.begin, done())).toHaveLength(1);
  });
});

test('a consent that is never answered can be left after a minute', async () => {
  serve(() => 'silent');
  await open('settings', AgreementReferralBottomSheet);
  act(() => void openAgreementReferral({ type: 'cta', account: '701' }));
  await advanceTime(100);
  await press('Kirim');
  await advanceTime(60_000);
  expect(screen.getByRole('button', { name: 'Tutup' })).toBeOnTheScreen();
});

test('the consent can be left only after a failure, and opens with the tick as it was', async () => {
  const received = serve(() => 'unreachable');
  const ask = async () => {
    act(() => void openAgreementReferral({ type: 'cta', account: '701' }));
    await advanceTime(100);
  };
  await open('settings', AgreementReferralBottomSheet);
  await ask();
  expect(screen.queryByRole('button', { name: 'Tutup' })).toBeNull();
  fireEvent.press(screen.getByRole('checkbox'));
  await press('Kirim');
  expect(received[0]?.body).toEqual({ account: '701', is_agree: 0 });
  await press('Tutup');

  await ask();
  expect(screen.getByRole('checkbox', { checked: false })).toBeTruthy();
  act(leaveSession);
  expect(screen.queryByRole('checkbox')).toBeNull();

  // The next client starts with a tick again.
  sessionScope.begin();
  await ask();
  expect(screen.getByRole('checkbox', { checked: true })).toBeTruthy();
});
