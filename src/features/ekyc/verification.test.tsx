import { act, fireEvent, screen } from '@testing-library/react-native';
import type { ComponentType } from 'react';
import type { CameraPreviewProps } from '@/platform/views/CameraPreview';
import { getCurrentRoute, navigate, pop, push, type RouteName } from '@/services/navigation';
import {
  advanceTime,
  type Answer,
  done,
  general,
  type Received,
  renderRoute,
  resetApp,
  serve,
  signedIn,
  stack,
  toast,
} from '@/services/testing';
import { store } from '@/store';
import { setInLoginSession } from '@/store/session';
import Callme from './call/Callme';
import CameraScreen from './camera/CameraScreen';
import CreateLiveAccount from './CreateLiveAccount';
import DocumentListing from './documents/DocumentListing';
import DocumentListingNotif from './feedback/DocumentListingNotif';
import InformationBankNotif from './feedback/InformationBankNotif';
import { dataCards } from './review/dataCards';

const mockTakePhoto = jest.fn();
jest.mock('@/platform/media/camera', () => ({ requestCameraPermission: async () => true }));
jest.mock('@/platform/files/filePart', () => ({ filePart: async ({ name }: { name: string }) => name }));
jest.mock('@/platform/views/Video', () => ({ Video: 'Video' }));
jest.mock('@/platform/views/CameraPreview', () => ({
  CameraPreview: function CameraPreview({ ref, onReady }: CameraPreviewProps) {
    const { useEffect, useImperativeHandle } = jest.requireActual('react');
    useImperativeHandle(ref, () => ({ takePhoto: mockTakePhoto }));
    useEffect(onReady);
    return null;
  },
}));
jest.mock('@/ui/html/Html', () => ({ Html: () => null, loadHtmlRenderer: async () => {} }));
jest.useFakeTimers();

const PHOTO = { uri: 'file:///photo.jpg', type: 'image/jpeg', name: 'photo.jpg' };
beforeEach(() => mockTakePhoto.mockReset().mockResolvedValue(PHOTO));

const SCREENS: Partial<Record<RouteName, ComponentType>> = {
  Callme,
  cameraScreen: CameraScreen,
  CreateLiveAccountFullCdd: CreateLiveAccount,
  DocumentListing,
  DocumentListingNotif,
  informationBankNotif: InformationBankNotif,
};

/** The server's answers, by the last part of the path. */
type Answers = Record<string, Answer | ((call: Received) => Answer | Promise<Answer>)>;
const refused = (id: string): Answer => [400, { status: 0, errors: [{ message: { id } }] }];

const open = async (route: RouteName, params: object, answers: Answers) => {
  const calls = serve((path, call) => {
    const answer = answers[path.split('/').pop()!] ?? 'unreachable';
    return typeof answer === 'function' ? answer(call) : answer;
  });
  resetApp();
  await signedIn();
  store.dispatch(setInLoginSession(true));
  renderRoute(route, SCREENS, params);
  await advanceTime(0);
  return (path: string) => calls.filter(({ address }) => address.includes(path));
};

const press = async (...names: (string | RegExp)[]) => {
  for (const name of names) {
    fireEvent.press(screen.getByRole('button', { name }));
    await advanceTime(0);
    await advanceTime(500);
  }
};
const partsOf = ({ body }: Received) => Object.fromEntries(body as Iterable<[string, string]>);

describe('documents', () => {
  const attributes = [{ attribute: 'document_identity', label: 'Upload Paspor', description: 'dan KITAS' }];
  const openList = (upload: Answers[string]) =>
    open(
      'DocumentListing',
      { liveAccountType: 'full_cdd', nationality_type_id: 2 },
      { 'upload-attributes': done({ attributes }), 'upload-store': upload },
    );

  it('keeps the tick although the reload knew no photo, after a capture that failed', async () => {
    const sent = await openList(done());
    mockTakePhoto.mockRejectedValueOnce(new Error('Busy'));
    await press(/Upload Paspor/, 'Ambil Foto', 'Ambil Foto');
    expect(sent('upload-attributes')).toHaveLength(2);
    expect(sent('upload-store').map(partsOf)).toEqual([{ document_identity: 'photo.jpg' }]);
    await press('Lanjut');
    expect(getCurrentRoute()).toMatchObject({ name: 'IdentityData', params: { nationality_type_id: 3 } });
  });

  it.each<[string, Answer]>([
    ['refused', refused('Buram')],
    ['answered with status 0', [200, { status: 0 }]],
    ['lost', 'unreachable'],
  ])('opens the camera again when the upload is %s', async (_name, answer) => {
    await openList(answer);
    await press(/Upload Paspor/, 'Ambil Foto');
    expect(stack()).toEqual(['DocumentListing', 'cameraScreen']);
    expect(screen.queryByLabelText('Sudah difoto', { includeHiddenElements: true })).toBeNull();
  });
});

describe('agreements', () => {
  const document = [
    { id: 4, name: 'risks-announcement', agreement_body: [{ statement: 'a' }, { statement: 'b' }] },
    { id: 5, name: 'provision-of-credential', case_dispute_resolve_id: 2 },
    { id: 8, name: 'statement-referral-data' },
  ];
  const openPager = (typeAccount: string, answers: Answers = {}) =>
    open(
      'CreateLiveAccountFullCdd',
      { screen: 'Perjanjian', typeAccount },
      { 'agreement-list-all': done({ document }), 'agreement-store-all': done(), ...answers },
    );

  it('counts no risk statement, and keeps a refused consent when they are read again', async () => {
    const sent = await openPager('full', { 'account-review': done({}) });
    await press('Lanjut', 'Lanjut');
    expect(screen.getByText('Page 1 of 3')).toBeTruthy();
    await press('Lanjut', 'Lanjut');
    expect(screen.getByText('Page 3 of 3')).toBeTruthy();
    fireEvent.press(screen.getByRole('checkbox'));
    await press('Lanjut', 'Dokumen Perjanjian', 'Baca Lagi', 'Lanjut', 'Lanjut', 'Lanjut');
    fireEvent.press(screen.getByRole('radio', { name: /Pengadilan/ }));
    await press('Lanjut', 'Lanjut');
    expect(sent('agreement-store-all').map(({ body }) => body)).toEqual([
      { is_agree: 1, is_agree_referral: 0, case_dispute_id: 2 },
      { is_agree: 1, is_agree_referral: 0, case_dispute_id: 1 },
    ]);
  });

  it('keeps a consent as it is being sent', async () => {
    await openPager('simple', { 'agreement-store-all': 'silent' });
    await press('Lanjut', 'Lanjut', 'Lanjut');
    const consent = screen.getByRole('checkbox', { includeHiddenElements: true });
    fireEvent.press(consent);
    expect(consent).toBeChecked();
  });

  it('finishes a simple application only with a saved account', async () => {
    const saves = [done({}), done({ data: { live_id: 7, process_id: 8 } })];
    const sent = await openPager('simple', { 'save-account': () => saves.shift()!, finish: done({}) });
    const isAgreeReferral = () => store.getState().createLiveAccountReducer.isAgreeReferral;
    await press('Lanjut', 'Lanjut');
    fireEvent.press(screen.getByRole('checkbox'));
    await press('Lanjut');
    expect(sent('finish')).toEqual([]);
    expect(isAgreeReferral()).toBe(false);
    expect(general().alertBottomSheet.visible).toBe(true);
    await advanceTime(1000);
    await press('Lanjut');
    expect(sent('finish?type_page=simple_cdd&live_id=7')).toHaveLength(1);
    expect(stack()).toEqual(['successPage']);
    expect(isAgreeReferral()).toBe(true);
  });

  it('lets the video be agreed to once it has ended, and again after a refusal', async () => {
    const dataAccount = { live_id: 7, process_id: 8 };
    const finishes = [refused('Coba lagi'), done({})];
    const sent = await open(
      'CreateLiveAccountFullCdd',
      { screen: 'PerjanjianVideo', typeAccount: 'upgrade2Account' },
      {
        config: done({ video_url: 'https://qiva.test/video.mp4' }),
        'save-account': done({ data: dataAccount }),
        finish: () => finishes.shift()!,
      },
    );
    await press('Saya Setuju');
    expect(sent('save-account')).toEqual([]);
    fireEvent(screen.UNSAFE_getByProps({ controlsLabel: 'Video Konfirmasi Wakil Pialang' }), 'end');
    await press('Saya Setuju');
    await advanceTime(500);
    await press('Saya Setuju');
    expect(sent('finish?type_page=full_cdd&live_id=7')).toHaveLength(2);
    expect(getCurrentRoute()).toMatchObject({ name: 'Callme', params: { dataAccount } });
  });
});

describe('reviews', () => {
  it.each([
    [false, { relation_name: '' }, ['-']],
    [true, { marital_type_name: 'Menikah', relation_name: '' }, []],
    [true, { marital_type_name: 'Cerai', relation_name: 'Agus' }, ['-']],
  ])('show the spouse (earlier account: %s) of %j', (isEarlier, data_personal, values) => {
    const { rows } = dataCards({ data_personal }, isEarlier)[1]!;
    expect(rows.filter(({ title }) => title === 'Nama Istri/Suami').map(({ value }) => value)).toEqual(
      values,
    );
  });

  it('can be confirmed only with the data that the server holds now', async () => {
    const reviews: Answer[] = [done({}), 'unreachable', done({})];
    await open(
      'CreateLiveAccountFullCdd',
      { screen: 'Tinjauan', typeAccount: 'full' },
      { 'account-review': () => reviews.shift()! },
    );
    const confirm = () => screen.queryByRole('button', { name: 'Lanjut' });
    expect(confirm()).toBeTruthy();
    act(() => push('Callme', {} as never));
    await advanceTime(0);
    act(() => pop());
    expect(confirm()).toBeNull();
    await advanceTime(0);
    expect(confirm()).toBeNull();
    await press('Coba Lagi');
    expect(confirm()).toBeTruthy();
  });

  it('give way to the documents when none are stored', async () => {
    await open('Dashboard', {}, { 'account-review': done({ document: [] }) });
    act(() => push('CreateLiveAccountFullCdd', { screen: 'TinjauanSecond', typeAccount: 'simple' }));
    await advanceTime(0);
    expect(stack()).toEqual(['Dashboard', 'DocumentListing']);
  });
});

describe('the call', () => {
  const openCall = (answers: Answers, typeCall?: string) =>
    open(
      'Callme',
      { dataAccount: { live_id: 7, process_id: 8 }, typeCall },
      {
        'call-attributes': done({ 7: { is_allow_call_now: true } }),
        'call-now': done({ call_sid: 'a' }),
        ...answers,
      },
    );

  it('waits 59 seconds, without an alert for refused polls', async () => {
    const sent = await openCall({ 'call-status': refused('Tidak ada') });
    await press('Telepon Saya Sekarang');
    for (let second = 0; second < 62; second++) await advanceTime(1000);
    expect(sent('call-status')).toHaveLength(59);
    expect(general().alertBottomSheet.visible).toBe(false);
    expect(stack()).toEqual(['Dashboard']);
  });

  it.each<[Answers, RegExp]>([
    [{ 'call-now': refused('Di luar jam kerja') }, /Di luar jam kerja/],
    [{ 'call-status': done({ phone_status: 'no-answer' }) }, /tidak dapat menghubungi Anda/],
  ])('says why it failed: %j', async (answers, text) => {
    await openCall(answers);
    await press('Telepon Saya Sekarang');
    await advanceTime(1000);
    expect(screen.getByText(text)).toBeTruthy();
  });

  it('tells whoever has left the page that it was refused', async () => {
    let refuse: (answer: Answer) => void;
    await openCall({ 'call-now': () => new Promise((resolve) => (refuse = resolve)) });
    await press('Telepon Saya Sekarang', 'Tutup');
    refuse!(refused('Di luar jam kerja'));
    await advanceTime(0);
    expect(general().alertBottomSheet.description).toBe('Di luar jam kerja');
  });

  it('is booked by a link that comes while the page is open', async () => {
    await openCall({ 'check-time-call-later': done({}) });
    act(() => navigate('Callme', { dataAccount: { live_id: 7, process_id: 8 }, typeCall: 'setSchedule' }));
    await advanceTime(0);
    expect(screen.getByText(/Atur jadwal verifikasi/)).toBeTruthy();
  });

  it('offers only the free hours of the day that is chosen', async () => {
    let answerToday: (answer: Answer) => void;
    const hours = [
      new Promise<Answer>((resolve) => (answerToday = resolve)),
      done({ '09:00': { is_hidden_time: true }, '10:00': {} }),
    ];
    const sent = await openCall(
      { 'check-time-call-later': () => hours.shift()!, 'call-later': done() },
      'setSchedule',
    );
    await press(/^Hari/);
    act(() => general().datepickerBottomSheet.stateCallback(new Date(2099, 1, 2)));
    await advanceTime(0);
    answerToday!(done({ '08:00': {} }));
    await advanceTime(0);
    await press(/^Jam/, 'Select', 'Jadwalkan Verifikasi');
    expect(sent('ekyc/call-later')).toMatchObject([{ body: { date: '2099-02-02', time: '10:00' } }]);
    expect(screen.getByText('Monday 02 February 2099, 10:00 WIB')).toBeTruthy();
  });
});

describe('a feedback', () => {
  it('is answered with new photos for all of its cards, whatever is stored', async () => {
    const attributes = [
      { attribute: 'ktp_orang_tua_wali', label: 'Wali' },
      { attribute: 'document_photo', label: 'Selfie', value: 'old.jpg' },
      { attribute: 'live_id', value: 7 },
    ];
    const sent = await open(
      'DocumentListingNotif',
      { attributesData: { id: 3, attributes } },
      { 'feedback-store': done() },
    );
    await press(/Wali/, 'Ambil Foto', 'Kirim');
    expect(sent('feedback-store')).toEqual([]);
    await press(/Selfie/, 'Ambil Foto', 'Ambil Foto', 'Kirim');
    expect(sent('feedback-store?id=3').map(partsOf)).toEqual([
      { ktp_orang_tua_wali: 'photo.jpg', document_photo: 'photo.jpg', live_id: '7' },
    ]);
    expect(stack()).toEqual(['SuksesReupload']);
  });

  it('takes no photo over to the next one, which a link brings', async () => {
    const requestOf = (id: number) => ({
      attributesData: { id, attributes: [{ attribute: 'document_photo', label: 'Selfie', value: '' }] },
    });
    await open('DocumentListingNotif', requestOf(3), {});
    await press(/Selfie/, 'Ambil Foto', 'Ambil Foto');
    expect(screen.getByLabelText('Sudah difoto')).toBeTruthy();
    act(() => navigate('DocumentListingNotif', { liveAccountType: 'upgrade', ...requestOf(4) }));
    await advanceTime(0);
    expect(screen.queryByLabelText('Sudah difoto')).toBeNull();
  });

  it('is answered with bank data that start empty and are taken as typed', async () => {
    const attributes = [
      { attribute: 'bank_account_name', value: 'Old', is_required: true, is_readonly: true },
    ];
    const sent = await open(
      'informationBankNotif',
      { notifData: { live_id: 7 }, attributesData: { id: 3 } },
      {
        'profile-bank-attributes': done({ attributes }),
        'live-attributes': done([]),
        'feedback-store': done(),
      },
    );
    await press('Kirim');
    expect(screen.getByText('Nama rekening harus diisi.')).toBeTruthy();
    fireEvent.changeText(screen.getByTestId('inp_nama_pemilik_rekening'), 'PT. Maju 2');
    await press('Kirim');
    expect(sent('feedback-store').map(partsOf)).toEqual([{ bank_account_name: 'PT. Maju 2', live_id: '7' }]);
    expect(stack()).toEqual(['SuksesReupload']);
  });
});

it('offers nothing to send for a request that has been answered', async () => {
  await open('DocumentListingNotif', { liveAccountType: 'upgrade', attributesData: { id: 3 } }, {});
  expect(screen.getByText('Tidak Ada Dokumen yang Diminta')).toBeOnTheScreen();
  expect(screen.queryByRole('button', { name: 'Kirim' })).toBeNull();
});

describe('sending', () => {
  const READS: Answers = {
    'agreement-list-all': done({ document: [{ id: 1 }] }),
    'agreement-store-all': done(),
    'call-attributes': done({ 7: { is_allow_call_now: true } }),
    'call-now': done({ call_sid: 'a' }),
    'check-time-call-later': done(),
    config: done({ video_url: 'https://qiva.test/video.mp4' }),
    finish: done(),
    'live-attributes': done([]),
    'profile-bank-attributes': done({ attributes: [] }),
  };
  const step = (name: string, typeAccount: string) =>
    ['CreateLiveAccountFullCdd', { screen: name, typeAccount }] as const;
  const booking = ['Callme', { dataAccount: { live_id: 7 }, typeCall: 'setSchedule' }] as const;
  const place = () => [getCurrentRoute(), !!screen.queryByText('Verifikasi berhasil dijadwalkan')];
  const isTold = () => general().alertBottomSheet.visible || general().networkBottomSheet.visible;

  describe.each<[string, readonly [RouteName, object], string]>([
    ['profile-bank-store', step('InformasiBank', 'full'), 'Lanjut'],
    ['agreement-store-all', step('Perjanjian', 'full'), 'Lanjut'],
    ['save-account', step('Perjanjian', 'simple'), 'Lanjut'],
    ['finish', step('PerjanjianVideo', 'upgrade'), 'Saya Setuju'],
    ['call-later', booking, 'Jadwalkan Verifikasi'],
    ['feedback-store', ['informationBankNotif', {}], 'Kirim'],
  ])('%s from %j', (path, [route, params], name) => {
    it.each<[Answer]>([[refused('Ditolak')], [[200, { status: 0 }]], ['unreachable']])(
      'goes out once for two taps, is told when it fails with %j, and can be tried again',
      async (failure) => {
        const answers = [failure, done({ data: { live_id: 7 } })];
        const sent = await open(route, params, { ...READS, [path]: () => answers.shift()! });
        for (const video of screen.UNSAFE_queryAllByType('Video' as never)) fireEvent(video, 'end');
        const button = screen.getByRole('button', { name });
        fireEvent.press(button);
        fireEvent.press(button);
        await advanceTime(1100);
        expect([sent(`/${path}`).length, isTold(), stack()]).toEqual([1, true, [route]]);
        const before = place();
        await press(name);
        expect(sent(`/${path}`)).toHaveLength(2);
        expect(place()).not.toEqual(before);
      },
    );
  });

  it.each<[string, readonly [RouteName, object], string]>([
    ['save-account', step('Perjanjian', 'simple'), 'Lanjut'],
    ['finish', step('PerjanjianVideo', 'upgrade'), 'Saya Setuju'],
    ['feedback-store', ['informationBankNotif', {}], 'Kirim'],
    ['call-status', ['Callme', { dataAccount: { live_id: 7 } }], 'Telepon Saya Sekarang'],
  ])(
    '%s of %j that succeeds under another page is told there, and its pages are gone',
    async (path, [route, params], name) => {
      let answer: (answer: Answer) => void;
      const reply = new Promise<Answer>((resolve) => (answer = resolve));
      await open(route, params, { ...READS, [path]: () => reply });
      for (const video of screen.UNSAFE_queryAllByType('Video' as never)) fireEvent(video, 'end');
      await press(name);
      act(() => push('Notification'));
      await advanceTime(1000);
      answer!(done({ data: { live_id: 7 }, phone_status: 'completed' }));
      await advanceTime(100);
      expect(stack()).toEqual(['Dashboard', 'Notification']);
      expect(toast()).toMatch(/berhasil/i);
    },
  );

  it.each<[RouteName, RouteName, unknown]>([
    ['NotificationDetail', 'SuksesReupload', expect.anything()],
    ['tradeScreen', 'tradeScreen', expect.stringContaining('Berhasil Terkirim')],
  ])('tells a user who is on %s by then that bank data have arrived, on %s', async (page, end, toast) => {
    let answer: (answer: Answer) => void;
    const reply = new Promise<Answer>((resolve) => (answer = resolve));
    await open(page, {}, { ...READS, 'feedback-store': () => reply });
    act(() => push('informationBankNotif', {} as never));
    await advanceTime(0);
    await press('Kirim', 'Kembali');
    answer!(done());
    await advanceTime(0);
    expect(stack()).toEqual([end]);
    expect(JSON.stringify(general().toastController)).toEqual(toast);
  });
});
