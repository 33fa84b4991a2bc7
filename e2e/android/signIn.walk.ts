import { expect, test } from './phone';

test('the PIN keypad has three columns and four rows', async ({ phone }) => {
  await phone.enterPassword();
  const keys = await Promise.all(
    [...'1234567890', 'back'].map((key) => phone.frame(`btn_pin_number_${key}`)),
  );
  expect(new Set(keys.map(({ x }) => Math.round(x))).size).toBe(3);
  expect(new Set(keys.map(({ y }) => Math.round(y))).size).toBe(4);
});

test('a form ends where the keyboard begins', async ({ phone }) => {
  await phone.tap('DAFTAR SEKARANG');
  await phone.type('inp_phone', '0812');
  await phone.settle();
  await phone.keyboard(300);
  const formBottom = () => {
    const { y, height } = phone.frameOf(phone.views().findLast(({ type }) => type === 'RCTScrollView')!);
    return y + height;
  };
  await expect.poll(formBottom).toBeCloseTo(phone.window.height - 300, -1);
});

test("a sign-out clears the phone's notifications and the web views' cookies", async ({ phone }) => {
  await phone.signIn();
  await phone.tap('Lainnya');
  await phone.tap('btn_logout');
  await phone.see('inp_email');
  await phone.until('the number on the icon', () => phone.calls('ExpoBadgeModule.setBadgeCountAsync')[0]);
  expect(phone.calls('ExpoBadgeModule.setBadgeCountAsync')).toEqual([[0]]);
  expect(phone.calls('ExpoNotificationPresenter.dismissAllNotificationsAsync')).toHaveLength(1);
  expect(phone.calls('Networking.clearCookies')).toHaveLength(1);
});
