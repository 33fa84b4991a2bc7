import { reloadAppAsync } from 'expo';
import { isInForeground, onForegroundChange } from './foreground';

/** The JavaScript engine keeps the time zone in which it started. Only localised texts follow the phone's. */
const isOutdated = () => {
  const now = new Date();
  const [hours = 0, minutes = 0] = now
    .toLocaleTimeString('en-GB', { hour: '2-digit', minute: '2-digit' })
    .split(':')
    .map(Number);
  return hours % 24 !== now.getHours() || minutes !== now.getMinutes();
};

/** Restarts the app when the user comes back in another time zone: all its times would be hours off. */
export const watchTimeZone = () => {
  // If the time is wrong right after a start, restarting doesn't help, and would never end.
  if (isOutdated()) return;
  onForegroundChange(() => {
    if (isInForeground() && isOutdated()) void reloadAppAsync();
  });
};
