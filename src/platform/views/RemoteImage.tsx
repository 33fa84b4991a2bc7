import { Image } from 'expo-image';
import type { ImageStyle, StyleProp } from 'react-native';

export interface RemoteImageProps {
  address: string;
  alt?: string;
  style?: StyleProp<ImageStyle>;
  /** Told the picture's own size once it has come. */
  onSize?: (width: number, height: number) => void;
}

/** A server's picture, drawn or painted, whole and as large as its place allows. */
export const RemoteImage = ({ address, alt, style, onSize }: RemoteImageProps) => (
  <Image
    source={address}
    recyclingKey={address}
    alt={alt}
    contentFit="contain"
    style={style}
    onLoad={({ source: { width, height } }) => onSize?.(width, height)}
  />
);
