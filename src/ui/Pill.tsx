import { View } from 'react-native';
import { Label } from './Label';
import { wp } from './sizes';
import { createUseStyles } from './styles';
import { theme, type ThemeColor } from './theme';

/** A status in one word. */
export const Pill = ({ label, color }: { label: string; color: ThemeColor }) => (
  <View style={[useStyles().pill, { backgroundColor: theme[color] }]}>
    <Label size={10} color="white">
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
