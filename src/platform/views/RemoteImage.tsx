import { Image } from 'expo-image';
import type { ImageStyle, StyleProp } from 'react-native';

export interface RemoteImageProps {
  address: string;
  alt?: string;
  style?: StyleProp<ImageStyle>;
  fit?: 'contain' | 'cover';
  /** Called with the image's intrinsic size once it has loaded. */
  onSize?: (width: number, height: number) => void;
  /** Called when it has loaded or failed. */
  onLoadEnd?: () => void;
}

/** A remote SVG or bitmap, scaled to fit its box. */
export const RemoteImage = ({
  address,
  alt,
  style,
  fit = 'contain',
  onSize,
  onLoadEnd,
}: RemoteImageProps) => (
  <Image
    source={address}
    recyclingKey={address}
    alt={alt}
    contentFit={fit}
    style={style}
    onLoadEnd={onLoadEnd}
    onLoad={({ source: { width, height } }) => onSize?.(width, height)}
  />
);
