import { reloadAppAsync } from 'expo';
import { isInForeground, onForegroundChange } from './foreground';

/** The phone's JavaScript engine keeps the time zone in which it started. Only its localised texts follow the phone. */
const isOutdated = () => {
  const now = new Date();
  const [hours = 0, minutes = 0] = now
    .toLocaleTimeString('en-GB', { hour: '2-digit', minute: '2-digit' })
    .split(':')
    .map(Number);
  return hours % 24 !== now.getHours() || minutes !== now.getMinutes();
};

/** Restarts the app when the user comes back to it in another time zone, or every time in it would be hours off. */
export const watchTimeZone = () => {
  // A restart must help.
  if (isOutdated()) return;
  onForegroundChange(() => {
    if (isInForeground() && isOutdated()) void reloadAppAsync();
  });
};
