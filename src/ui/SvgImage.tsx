import { Image, type ImageStyle } from 'expo-image';
import { View, type StyleProp } from 'react-native';
import { API_QIVA } from '@/config/settings';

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
  return (
    <Image source={address} recyclingKey={address} contentFit="contain" style={[{ width, height }, style]} />
  );
};
