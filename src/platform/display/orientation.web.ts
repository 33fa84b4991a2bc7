import { followDevice, turnFrame } from './frame.web';

export const lockPortrait = async () => turnFrame(false);
export const lockLandscape = async () => turnFrame(true);
export const allowTurning = followDevice;
