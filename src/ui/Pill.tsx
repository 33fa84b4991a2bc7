import { View } from 'react-native';
import { Label } from './Label';
import { wp } from './sizes';
import { createUseStyles } from './styles';
import { theme, type ThemeColor } from './theme';

interface PillProps {
  label: string;
  color: ThemeColor;
  textColor?: ThemeColor;
}

/** A status in one word. */
export const Pill = ({ label, color, textColor = 'white' }: PillProps) => (
  <View style={[useStyles().pill, { backgroundColor: theme[color] }]}>
    <Label size={10} color={textColor}>
      {label}
    </Label>
  </View>
);

const useStyles = createUseStyles(() => ({
  pill: {
    minWidth: wp(80),
    height: wp(20),
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: wp(8),
    borderRadius: wp(35),
  },
}));
