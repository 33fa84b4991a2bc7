import { type ImageStyle, type StyleProp, View } from 'react-native';
import { API_QIVA } from '@/config/settings';
import { RemoteImage } from '@/platform/views/RemoteImage';

interface SvgImageProps {
  /** The full URL or, without one, its path on the file host. */
  fullUri?: string;
  uri?: string;
  width?: number;
  height?: number;
  style?: StyleProp<ImageStyle>;
}

/** A remote image, SVG or bitmap, such as a product's logo. Its space is kept when it is missing. */
export const SvgImage = ({ fullUri, uri, width, height, style }: SvgImageProps) => {
  const address = fullUri || (uri && API_QIVA + uri);
  if (!address) return <View style={{ height }} />;
  return <RemoteImage address={address} style={[{ width, height }, style]} />;
};
