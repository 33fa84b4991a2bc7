import type { UnknownAction } from '@reduxjs/toolkit';
import {
  addNotification,
  pushNewFavorites,
  removeFavorite,
  sessionReducer,
  setAccountLists,
  setCurrentActiveAccount,
  setNotificationData,
  setPersonalInfo,
  setUser,
  setUserFavorites,
  setUserTrId,
  substractNotification,
} from '.';

const start = sessionReducer(undefined, { type: 'start' });
const after = (...actions: UnknownAction[]) => actions.reduce(sessionReducer, start);

it('merges live figures into the active account', () => {
  const polled = after(setCurrentActiveAccount({ id: '700201', balance: 10 }));
  expect(polled.activeAccount).toEqual({ ...start.activeAccount, id: '700201', balance: 10 });
  expect(sessionReducer(polled, setCurrentActiveAccount({ balance: 10 }))).toBe(polled);
});

it('removes every entry of a favourite, and takes an absent list for an empty one', () => {
  const two = after(
    pushNewFavorites({ symbol: 'A' }),
    pushNewFavorites({ symbol: 'B' }),
    pushNewFavorites({ symbol: 'A' }),
  );
  expect(sessionReducer(two, removeFavorite({ symbol: 'A' })).userFavorites).toEqual([{ symbol: 'B' }]);
  expect(sessionReducer(two, setUserFavorites(undefined)).userFavorites).toEqual([]);
});

it('counts unread notifications only once their number is known', () => {
  expect(after(addNotification(), substractNotification())).toBe(start);
  const known = setNotificationData({ data: { total_notification_unread: 1 } });
  expect(after(known, addNotification()).notificationData?.data?.total_notification_unread).toBe(2);
  const written = setNotificationData({ data: { total_notification_unread: '3' } });
  expect(after(written, addNotification()).notificationData?.data?.total_notification_unread).toBe(4);
  // A push that was never counted can be opened too.
  const again = after(known, substractNotification(), substractNotification(), addNotification());
  expect(again.notificationData?.data?.total_notification_unread).toBe(1);
});

it('renews parts of the client only while somebody is signed in', () => {
  expect(after(setPersonalInfo({ name: 'Sari' }), setAccountLists({ live_accounts: [] }))).toBe(start);
  const user = { personal_info: { name: 'Sari' }, referral: { process_status: 'active' }, demo_accounts: [] };
  expect(after(setUser(user), setPersonalInfo({ name: 'Sari Dewi' })).user).toEqual({
    ...user,
    personal_info: { name: 'Sari Dewi' },
  });
});

it('forgets the analytics id when none is given', () => {
  expect(after(setUserTrId('x'), setUserTrId()).brazeData).toEqual(start.brazeData);
});
