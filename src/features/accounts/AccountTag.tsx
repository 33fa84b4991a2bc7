import { View } from 'react-native';
import { Label } from '@/ui/Label';
import { createUseStyles } from '@/ui/styles';
import { theme, type ThemeColor } from '@/ui/theme';

/** A badge that says whether an account is live or demo, or what its status is. */
export const AccountTag = ({ label, color }: { label: string; color?: ThemeColor }) => (
  <View style={[useStyles().tag, color && { backgroundColor: theme[color] }]}>
    <Label
      bold={color === 'yellowLive'}
      medium
      size={9}
      color={color === 'yellowLive' ? 'liveLabel' : 'white'}
    >
      {label}
    </Label>
  </View>
);

const useStyles = createUseStyles(({ wp }) => ({
  tag: {
    paddingHorizontal: wp(7),
    paddingVertical: wp(2),
    borderRadius: wp(4),
    backgroundColor: theme.suspended,
  },
}));
