import { lockAsync, OrientationLock } from 'expo-screen-orientation';

export const lockPortrait = () => lockAsync(OrientationLock.PORTRAIT_UP);
export const lockLandscape = () => lockAsync(OrientationLock.LANDSCAPE);

/** Lets the page turn with the phone in a browser, which can't lock the orientation. */
export const allowTurning = (_isAllowed: boolean) => {};
