import { lockAsync, OrientationLock } from 'expo-screen-orientation';

export const lockPortrait = () => lockAsync(OrientationLock.PORTRAIT_UP);
export const lockLandscape = () => lockAsync(OrientationLock.LANDSCAPE);

/** In a phone's browser, which can't be locked, the page then turns with the phone. */
export const allowTurning = (_isAllowed: boolean) => {};
