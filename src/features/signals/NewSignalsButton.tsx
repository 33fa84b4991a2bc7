import type { StyleProp, ViewStyle } from 'react-native';
import { Icon } from '@/ui/Icon';
import { Label } from '@/ui/Label';
import { Pressable } from '@/ui/Pressable';
import { createUseStyles } from '@/ui/styles';
import { theme } from '@/ui/theme';

/** Offers the signals that a push message has announced. */
export const NewSignalsButton = ({
  onPress,
  style,
}: {
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
}) => (
  <Pressable role="button" onPress={onPress} style={[useStyles().button, style]}>
    <Icon name="refresh-cw" size={16} color={theme.blue1} />
    <Label medium size={11} color="blue1">
      Tap untuk melihat signal terbaru
    </Label>
  </Pressable>
);

const useStyles = createUseStyles(({ wp }) => ({
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: wp(8),
    height: wp(40),
    borderWidth: 1,
    borderRadius: wp(8),
    borderColor: 'rgba(78, 125, 182, 0.3)',
    backgroundColor: theme.white,
  },
}));
