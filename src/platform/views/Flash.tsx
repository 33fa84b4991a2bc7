import { useImperativeHandle, useState, type Ref } from 'react';
import { Animated, type StyleProp, type ViewStyle } from 'react-native';

export interface FlashProps {
  ref: Ref<{ play: () => void }>;
  style: StyleProp<ViewStyle>;
}

/** An invisible view that shows for a moment whenever `play` is called. It fades off the JS thread. */
export const Flash = ({ ref, style }: FlashProps) => {
  const [opacity] = useState(() => new Animated.Value(0));
  useImperativeHandle(ref, () => ({
    play: () => {
      opacity.setValue(1);
      Animated.timing(opacity, { toValue: 0, duration: FLASH_TIME, useNativeDriver: true }).start();
    },
  }));
  return <Animated.View style={[style, { opacity }]} />;
};

export const FLASH_TIME = 800;
