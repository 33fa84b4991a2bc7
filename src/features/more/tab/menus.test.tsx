import { fireEvent, screen } from '@testing-library/react-native';
import { getCurrentRoute } from '@/services/navigation';
import { advanceTime, type Answer, done, renderRoute, resetApp, serve, signedIn } from '@/services/testing';
import { store } from '@/store';
import { setUser } from '@/store/session';
import { AccountPromotionMenu } from './menus';

jest.useFakeTimers();

test('a partner who taps before their record has come isn’t invited to apply', async () => {
  resetApp();
  await signedIn();
  store.dispatch(setUser({ personal_info: { user_id: 7 }, referral: { can_be_referral: true } }));
  let answer: Answer = 'unreachable';
  serve((path) => (path.endsWith('my-referral') ? answer : done()));
  renderRoute('Dashboard', {
    Dashboard: () => <AccountPromotionMenu points={{ state: 'ready', reload: () => {} }} />,
  });
  const tap = async () => {
    fireEvent.press(screen.getByText('Referral'));
    await advanceTime(0);
  };
  await tap();
  expect(getCurrentRoute()?.name).toBe('Dashboard');
  answer = done({ process_status: 'active' });
  await tap();
  expect(getCurrentRoute()?.name).toBe('newReferralDashboard');
});
