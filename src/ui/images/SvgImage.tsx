import { type ImageStyle, type StyleProp, View } from 'react-native';
import { API_QIVA } from '@/config/settings';
import { RemoteImage } from '@/platform/views/RemoteImage';

interface SvgImageProps {
  /** The picture's whole address or, without one, its path on the file host. */
  fullUri?: string;
  uri?: string;
  width?: number;
  height?: number;
  style?: StyleProp<ImageStyle>;
}

/** A server's picture, drawn or painted, such as a product's icon. Its place stays as large without it. */
export const SvgImage = ({ fullUri, uri, width, height, style }: SvgImageProps) => {
  const address = fullUri || (uri && API_QIVA + uri);
  if (!address) return <View style={{ height }} />;
  return <RemoteImage address={address} style={[{ width, height }, style]} />;
};
