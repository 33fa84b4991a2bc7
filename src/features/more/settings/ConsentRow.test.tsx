import { act, fireEvent, screen } from '@testing-library/react-native';
import {
  advanceTime,
  type Answer,
  done,
  general,
  renderRoute,
  resetApp,
  serve,
  signedIn,
} from '@/services/testing';
import { ConsentRow } from './ConsentRow';

jest.useFakeTimers();

const TEXT = done({ agreement_header: 'Persetujuan', agreement_body: '<p>Isi</p>' });

const flip = async (text: Answer, save: Answer) => {
  resetApp();
  await signedIn();
  let is_agree = '0';
  serve((path) => {
    if (path.endsWith('status')) return done({ is_show_toggle: 1, is_agree });
    if (path.endsWith('view')) return text;
    if (save === 'unreachable') is_agree = '1';
    return save;
  });
  renderRoute('settings', { settings: ConsentRow });
  await advanceTime(100);
  fireEvent.press(screen.getByRole('switch'));
};

test.each<[string, Answer, isOn: boolean, isTold: boolean]>([
  ['the consent is accepted', done({ is_agree: '1' }), true, true],
  ['it is refused', [200, { status: 0, errors: { message: { id: 'Ditolak.' } } }], false, false],
  ['the reply is lost', 'unreachable', true, false],
])('the switch follows the server when %s', async (_case, save, isOn, isTold) => {
  await flip(TEXT, save);
  act(() => general().referralBottomSheet.onPress?.());
  await advanceTime(1100);
  expect(screen.getByRole('switch', { checked: isOn })).toBeTruthy();
  expect(JSON.stringify(general()).includes('telah disetujui')).toBe(isTold);
});

test('the switch is off only when the server says so: without an answer to that, it can be asked again', async () => {
  await flip(TEXT, 'unreachable');
  serve(() => 'unreachable');
  act(() => general().referralBottomSheet.onPress?.());
  await advanceTime(1100);
  expect(screen.queryByRole('switch')).toBeNull();

  serve(() => done({ is_show_toggle: 1, is_agree: '1' }));
  fireEvent.press(screen.getByRole('button', { name: 'Coba Lagi' }));
  await advanceTime(100);
  expect(screen.getByRole('switch', { checked: true })).toBeTruthy();
});

test('no consent is asked for without its text', async () => {
  await flip('unreachable', done({ is_agree: 1 }));
  await advanceTime(1100);
  expect(general().referralBottomSheet.visible).toBe(false);
});
