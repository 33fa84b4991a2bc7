import { View, type ImageStyle, type StyleProp } from 'react-native';
import { FeColorMatrix, Filter, Image, Svg } from '@/platform/views/Svg';

/** A remote image in greyscale. It goes through SVG because iOS has no filter for plain images. */
export const GreyImage = ({ source, style }: { source: { uri: string }; style: StyleProp<ImageStyle> }) => (
  <View style={style}>
    <Svg width="100%" height="100%">
      <Filter id="grey">
        <FeColorMatrix type="saturate" values={0} />
      </Filter>
      <Image href={source.uri} width="100%" height="100%" filter="url(#grey)" />
    </Svg>
  </View>
);
