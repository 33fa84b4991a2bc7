import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native';
import { isTablet, platformName } from '@/platform/device';
import { frameSize, screenSize } from '@/platform/display/frame';

/** Families of iPhones are told apart by the length of a side. */
const isIphoneOf = (...lengths: number[]) => {
  const { width, height } = frameSize();
  return platformName === 'ios' && !isTablet && (lengths.includes(width) || lengths.includes(height));
};

export const isIphoneWithNotch = () => isIphoneOf(780, 812, 844, 896, 926);
export const isDynamicIsland = () => isIphoneOf(852, 932);

export const isPortrait = () => screenSize().height >= screenSize().width;

/** Whether a list was scrolled near enough to its end for the next page. */
export const isScrollViewEnd = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
  const { contentOffset, contentSize, layoutMeasurement } = nativeEvent;
  return contentOffset.y >= contentSize.height - layoutMeasurement.height - 20;
};
