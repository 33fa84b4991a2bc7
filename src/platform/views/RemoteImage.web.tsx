import type { CSSProperties } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import type { RemoteImageProps } from './RemoteImage';

export const RemoteImage = ({
  address,
  alt = '',
  style,
  fit = 'contain',
  onSize,
  onLoadEnd,
}: RemoteImageProps) => (
  <View style={style as StyleProp<ViewStyle>}>
    <img
      key={address}
      src={address}
      alt={alt}
      draggable={false}
      onLoad={({ currentTarget: image }) => {
        onSize?.(image.naturalWidth, image.naturalHeight);
        onLoadEnd?.();
      }}
      // Hides the browser's broken-image icon. For another address, the key makes a new element.
      onError={({ currentTarget: image }) => {
        image.style.visibility = 'hidden';
        onLoadEnd?.();
      }}
      style={{ ...whole, objectFit: fit }}
    />
  </View>
);

const whole: CSSProperties = {
  position: 'absolute',
  width: '100%',
  height: '100%',
};
