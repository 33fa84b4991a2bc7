import { View, type StyleProp, type ViewStyle } from 'react-native';
import { createUseStyles } from './styles';
import { theme, type ThemeColor } from './theme';

interface AccountProgressProps {
  /** The share of `color2`, from 0 to 1. It fills the bar from the left. */
  value: number;
  color1: ThemeColor;
  color2: ThemeColor;
  rootStyle?: StyleProp<ViewStyle>;
}

/** A bar that shows how two shares relate. */
export const AccountProgress = ({ value, color1, color2, rootStyle }: AccountProgressProps) => {
  const styles = useStyles();
  return (
    <View style={[styles.track, { backgroundColor: theme[color1] }, rootStyle]}>
      <View
        testID="share"
        style={[
          styles.fill,
          value >= 0.1 && styles.gap,
          { width: `${value * 100}%`, backgroundColor: theme[color2] },
        ]}
      />
    </View>
  );
};

const useStyles = createUseStyles(({ wp }) => ({
  track: { width: '100%', height: wp(10), borderRadius: wp(5), overflow: 'hidden' },
  fill: { height: '100%' },
  gap: { borderRightWidth: wp(2), borderColor: theme.white },
}));
