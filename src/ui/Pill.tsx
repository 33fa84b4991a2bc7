import { View } from 'react-native';
import { Label } from './Label';
import { createUseStyles } from './styles';
import { theme, type ThemeColor } from './theme';

interface PillProps {
  label: string;
  color: ThemeColor;
  textColor?: ThemeColor;
}

/** Too light for white text. */
const LIGHT: ThemeColor[] = ['inComplete', 'inProgress', 'inactive', 'yellowLive'];

/** A status in one word. */
export const Pill = ({ label, color, textColor = LIGHT.includes(color) ? 'dark1' : 'white' }: PillProps) => (
  <View style={[useStyles().pill, { backgroundColor: theme[color] }]}>
    <Label medium size={10} color={textColor}>
      {label}
    </Label>
  </View>
);

const useStyles = createUseStyles(({ wp }) => ({
  pill: {
    minHeight: wp(20),
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: wp(7),
    borderRadius: wp(35),
  },
}));
