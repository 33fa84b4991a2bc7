import { fireEvent, screen } from '@testing-library/react-native';
import { advanceTime, done, renderRoute, resetApp, serve, signedIn } from '@/services/testing';
import { WhatsAppRow } from './WhatsAppRow';

jest.useFakeTimers();

test('the switch shows what the server has when the reply to its change is lost', async () => {
  resetApp();
  await signedIn();
  let isOn = false;
  serve((path) => {
    if (path.endsWith('my-notifications'))
      return done([{ notification_type_id: 4, is_whatsapp_notification: isOn }]);
    isOn = true;
    return 'unreachable';
  });
  renderRoute('settings', { settings: WhatsAppRow });
  await advanceTime(100);
  fireEvent.press(screen.getByRole('switch', { checked: false }));
  await advanceTime(1100);
  expect(screen.getByRole('switch', { checked: true })).toBeTruthy();

  serve(() => 'unreachable');
  fireEvent.press(screen.getByRole('switch'));
  await advanceTime(1100);
  expect(screen.queryByRole('switch')).toBeNull();
  expect(screen.getByText('Coba Lagi')).toBeTruthy();
});
