import { View } from 'react-native';
import { Defs, LinearGradient, Path, Stop, Svg } from '@/platform/views/Svg';
import { createUseStyles } from '@/ui/styles';
import { theme } from '@/ui/theme';

const line = 'M0 118C40 112 58 84 92 88s44 26 78 16 42-46 80-44 62-34 110-50';

/** A faint rising price line at the bottom of the login page. */
export const Horizon = () => (
  <View aria-hidden style={useStyles().horizon}>
    <Svg viewBox="0 0 360 160" width="100%" height="100%" preserveAspectRatio="none">
      <Defs>
        <LinearGradient id="horizon" x1="0" y1="0" x2="0" y2="1">
          <Stop offset="0" stopColor={theme.mainColor} stopOpacity={0.22} />
          <Stop offset="1" stopColor={theme.mainColor} stopOpacity={0} />
        </LinearGradient>
      </Defs>
      <Path d={`${line}V160H0z`} fill="url(#horizon)" />
      <Path d={line} stroke={theme.mainColor} strokeOpacity={0.5} strokeWidth={1.5} fill="none" />
    </Svg>
  </View>
);

const useStyles = createUseStyles(({ wp }) => ({
  /** Extends to the edges of the page. */
  horizon: {
    position: 'absolute',
    left: -wp(20),
    right: -wp(20),
    bottom: -wp(48),
    height: wp(104),
    pointerEvents: 'none',
  },
}));
