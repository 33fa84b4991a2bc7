import type { UnknownAction } from '@reduxjs/toolkit';
import {
  clearOpenOrder,
  closeChangeEmailPhoneBottomSheet,
  closeNetworkBottomSheet,
  closeSheets,
  generalReducer,
  openAlertBottomSheet,
  openChangeEmailPhoneBottomSheet,
  openMenuBottomSheet,
  openNetworkBottomSheet,
  openVideoAgreeBottomSheet,
  pushLayoutElement,
  resetToastController,
  revokeOneClick,
  setAppInstanceId,
  setCurrentSettings,
  setOpenOrder,
  setToastController,
  showScreenLoader,
} from '.';

const start = generalReducer(undefined, { type: 'start' });
const after = (...actions: UnknownAction[]) => actions.reduce(generalReducer, start);

it('stays the same record for actions of other slices', () => {
  expect(after({ type: 'client/setUser' })).toBe(start);
});

it('changes one key and shares the others', () => {
  const next = after(setCurrentSettings({ touch_id_auth: true }));
  expect(next.currentSettings).toEqual({ ...start.currentSettings, touch_id_auth: true });
  expect({ ...next, currentSettings: start.currentSettings }).toEqual(start);
  expect(next.lastTrade).toBe(start.lastTrade);
});

it('counts equal values as no change', () => {
  expect(after(setCurrentSettings({ touch_id_auth: false }))).toBe(start);
});

it('merges, empties and toggles', () => {
  expect(after(setAppInstanceId({ appInstanceID: 'a' })).appInstanceId).toEqual({ appInstanceID: 'a' });
  const opened = after(setOpenOrder({ ticket: 1 }), setOpenOrder({ symbol: 'EURUSD' }));
  expect(opened.openOrder).toEqual({ ticket: 1, symbol: 'EURUSD' });
  expect(generalReducer(opened, clearOpenOrder()).openOrder).toEqual({});
});

it('leaves nothing of an alert in the next one', () => {
  const { alertBottomSheet } = after(
    openAlertBottomSheet({ type: 'ORDER_ALERT', onSubmit: () => {} }),
    openAlertBottomSheet({ type: 'ERROR_ALERT', description: 'Gagal' }),
  );
  expect(alertBottomSheet).toEqual({
    visible: true,
    openingId: 2,
    type: 'ERROR_ALERT',
    description: 'Gagal',
  });
});

it('tells a reset and a new opening in one go from the opening before', () => {
  const first = after(setToastController({ message: 'Satu', duration: 3000 }));
  const second = [resetToastController(), setToastController({ message: 'Satu', duration: 3000 })].reduce(
    generalReducer,
    first,
  );
  expect(second.toastController.visible).toBe(true);
  expect(second.toastController.openingId).not.toBe(first.toastController.openingId);
});

it('drops the retry of a closed network notice', () => {
  const open = after(openNetworkBottomSheet({ retryCallback: jest.fn() }));
  expect(generalReducer(open, closeNetworkBottomSheet()).networkBottomSheet.retryCallback).toBeUndefined();
});

it('goes on with a change of e-mail or phone where it was left', () => {
  const again = after(
    openChangeEmailPhoneBottomSheet({ flow: 'email', step: 'otpVerification' }),
    openChangeEmailPhoneBottomSheet({ flow: 'phone' }),
  );
  expect(again.changeEmailPhoneBottomSheet).toMatchObject({ flow: 'phone', step: 'otpVerification' });
  const { changeEmailPhoneBottomSheet: closed } = generalReducer(again, closeChangeEmailPhoneBottomSheet());
  expect(closed).toMatchObject({ visible: false, id: '', step: '' });
});

it('keeps one place for each measured element', () => {
  const first = after(pushLayoutElement('search', { px: 1 }), pushLayoutElement('slider'));
  const second = generalReducer(first, pushLayoutElement('search', { px: 2 }));
  expect(second.layoutElements).toEqual([
    { key: 'search', element: { px: 2 } },
    { key: 'slider', element: {} },
  ]);
  expect(first.layoutElements[0]).toEqual({ key: 'search', element: { px: 1 } });
});

it('takes back one-click trading, and nothing else', () => {
  const flags = {
    one_click_trading: true,
    one_click_close: true,
    one_click_cancel: true,
    touch_id_auth: true,
  };
  expect(after(setCurrentSettings(flags), revokeOneClick()).currentSettings).toEqual({
    ...start.currentSettings,
    touch_id_auth: true,
  });
});

it('closes every sheet at the end of a session, without an answer', () => {
  const answer = jest.fn();
  const { menuBottomSheet, networkBottomSheet, screenLoader, videoAgreeBottomSheet, currentSettings } = after(
    setCurrentSettings({ touch_id_auth: true }),
    openMenuBottomSheet({ titleMenu: 'Opsi', items: [{ label: 'Hapus', handlePress: answer }] }),
    openNetworkBottomSheet({ retryCallback: answer }),
    openVideoAgreeBottomSheet({ understandCallback: answer }),
    showScreenLoader(),
    closeSheets(),
  );
  expect(menuBottomSheet).toMatchObject({ visible: false, items: [] });
  expect(networkBottomSheet).toEqual({ visible: false, openingId: 1 });
  expect(videoAgreeBottomSheet).toEqual({ popupStatus: 'visible' });
  expect(screenLoader.visible).toBe(false);
  expect(currentSettings.touch_id_auth).toBe(true);
  expect(answer).not.toHaveBeenCalled();
});
