import { screenSize } from '@/platform/display/frame';

export const isPortrait = () => screenSize().height >= screenSize().width;
