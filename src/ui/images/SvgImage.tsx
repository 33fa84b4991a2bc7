import { useState } from 'react';
import { type ImageStyle, type StyleProp, View } from 'react-native';
import { API_QIVA } from '@/config/settings';
import { RemoteImage } from '@/platform/views/RemoteImage';
import { Label } from '../Label';

interface SvgImageProps {
  /** The full URL. Without it, `uri` is the path on the file host. */
  fullUri?: string;
  uri?: string;
  width?: number;
  height?: number;
  /** Shown until the picture has loaded. For pictures without a text beside them that says the same. */
  alt?: string;
  style?: StyleProp<ImageStyle>;
}

/** A remote image, SVG or bitmap, such as a product's logo. Its space is kept when it is missing. */
export const SvgImage = ({ fullUri, uri, width, height, alt, style }: SvgImageProps) => {
  const [shown, setShown] = useState<string>();
  const address = fullUri || (uri && API_QIVA + uri);
  const image = address && (
    <RemoteImage
      address={address}
      style={[{ width, height }, style]}
      onSize={alt ? () => setShown(address) : undefined}
    />
  );
  if (!alt) return image || <View style={{ height }} />;
  return (
    <View style={{ height, justifyContent: 'center' }}>
      {image}
      {(!address || shown !== address) && (
        <Label bold size={12} color="dark1" numberOfLines={1} style={{ position: 'absolute' }}>
          {alt}
        </Label>
      )}
    </View>
  );
};
