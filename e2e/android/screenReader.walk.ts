import { expect, test } from './phone';

test('a screen reader is led into a sheet and back, and to a new page’s title, reaches every tab, and hears the errors of a form', async ({
  phone,
}) => {
  await phone.signIn();
  phone.navigation.navigate('CreateTicket');
  await phone.tap('Pilih Subjek');
  await expect.poll(() => phone.underReader()).toContain('Kendala Aplikasi');
  await phone.tap('Kendala Aplikasi');
  await expect.poll(() => phone.underReader()[0]).toMatch(/^Subjek/);

  phone.navigation.navigate('DepositScreen');
  await expect.poll(() => phone.underReader()).toContain('Deposit');
  const tabs = phone.views().filter(({ props }) => props.role === 'tab');
  expect(tabs.map(({ props }) => props.focusable)).toEqual([true, true]);

  phone.navigation.reset('Register');
  await phone.tap('btn_register');
  await expect
    .poll(() => phone.calls('AccessibilityInfo.announceForAccessibility').join())
    .toMatch(/Nama harus diisi/);
});
