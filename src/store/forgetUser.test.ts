import { store } from '.';
import { forgetUser } from './forgetUser';
import { saveReferralForm } from './general';
import { setAgreeReferral } from './registration';
import {
  pushNewFavorites,
  setCompleteTutorial,
  setContactSales,
  setCurrentActiveAccount,
  setHasStoredPin,
  setMetatimeResponse,
  setNotificationData,
  setUser,
} from './session';

it('leaves nothing of one client for the next, and all that belongs to the device', () => {
  const before = store.getState();
  const clock = { metadiff: 14_400, metatime: '' };
  const ofDevice = [setHasStoredPin(true), setCompleteTutorial('HOME_TUTORIAL'), setMetatimeResponse(clock)];
  const ofUser = [
    setUser({ personal_info: { name: 'Sari' } }),
    setContactSales({ sales_name: 'Budi' }),
    setNotificationData({ data: { total_notification_unread: 3 } }),
    setCurrentActiveAccount({ id: '700201', is_demo_account: true, lot: 1 }),
    pushNewFavorites({ symbol: 'EURUSD' }),
    saveReferralForm({ bank: 'BCA' }),
    setAgreeReferral(false),
  ];
  [...ofDevice, ...ofUser, forgetUser()].forEach((action) => store.dispatch(action));

  const { authorizationReducer, ...others } = store.getState();
  const kept = { hasStoredPin: true, completedTutorial: ['HOME_TUTORIAL'], metaTimeResponse: clock };
  expect(authorizationReducer).toEqual({ ...before.authorizationReducer, ...kept });
  expect(others).toEqual({ ...before, authorizationReducer: undefined });
});
