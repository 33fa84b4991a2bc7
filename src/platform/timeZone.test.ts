import { reloadAppAsync } from 'expo';
import { AppState } from 'react-native';
import { watchTimeZone } from './timeZone';

jest.mock('expo', () => ({ reloadAppAsync: jest.fn() }));

const listen = jest.spyOn(AppState, 'addEventListener');
const comeBack = () => listen.mock.lastCall![1]('active');

test('the app restarts once the phone’s clock has moved on by an hour, and never when that didn’t help', () => {
  watchTimeZone();
  comeBack();
  expect(reloadAppAsync).not.toHaveBeenCalled();

  const localised = jest.spyOn(Date.prototype, 'toLocaleTimeString');
  localised.mockImplementation(function (this: Date) {
    return `${(this.getHours() + 1) % 24}:${this.getMinutes()}`;
  });
  comeBack();
  expect(reloadAppAsync).toHaveBeenCalledTimes(1);

  listen.mockClear();
  watchTimeZone();
  expect(listen).not.toHaveBeenCalled();
});
