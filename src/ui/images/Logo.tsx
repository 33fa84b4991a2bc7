import { View } from 'react-native';
import { Path, Svg } from '@/platform/views/Svg';
import { useSizes } from '../sizes';
import { theme } from '../theme';

interface LogoProps {
  width?: number;
  color?: string;
  tailColor?: string;
}

/** The brand's name. The tail of its Q has a colour of its own. */
export const Logo = ({ width = 60, color = theme.white, tailColor = theme.mainColor }: LogoProps) => {
  const { wp } = useSizes();
  const size = { width: wp(width), height: wp(width * 0.3) };
  return (
    <View accessible role="img" aria-label="QIVA" style={size}>
      <Svg aria-hidden viewBox="0 0 60 18" {...size}>
        <Path
          d="M14.5 9a6 6 0 1 0-6 6M24 3v12M30 3l5 12 5-12M45.5 15l5-12 5 12M47.5 11h6"
          stroke={color}
          strokeWidth={2.6}
          fill="none"
          strokeLinejoin="round"
        />
        <Path d="M8.5 9.500l3 3 5 3" stroke={tailColor} strokeWidth={2.6} fill="none" strokeLinecap="round" />
      </Svg>
    </View>
  );
};
