import { turnFrame } from './frame.web';

export const lockPortrait = async () => turnFrame(false);
export const lockLandscape = async () => turnFrame(true);
