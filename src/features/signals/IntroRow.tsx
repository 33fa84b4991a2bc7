import { View } from 'react-native';
import { Icon, type IconName } from '@/ui/Icon';
import { Label } from '@/ui/Label';
import { Pressable } from '@/ui/Pressable';
import { createUseStyles, markInside } from '@/ui/styles';
import { theme } from '@/ui/theme';

interface IntroRowProps {
  icon: IconName;
  text: string;
  /** Opens the longer explanation, where there is one. */
  onPress?: () => void;
}

/** Says what the list under it is. */
export const IntroRow = ({ icon, text, onPress }: IntroRowProps) => {
  const styles = useStyles();
  return (
    <Pressable role={onPress && 'button'} disabled={!onPress} onPress={onPress} style={styles.row}>
      <Emblem icon={icon} />
      <Label size={11} style={styles.text}>
        {text}
      </Label>
      {onPress && <Icon name="chevron-right" color={theme.greenProgressBar} />}
    </Pressable>
  );
};

export const Emblem = ({ icon }: { icon: IconName }) => (
  <View style={useStyles().emblem}>
    <Icon name={icon} size={22} color={theme.mainColor} />
  </View>
);

const useStyles = createUseStyles(({ wp }) => ({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: wp(12),
    paddingHorizontal: wp(20),
    paddingVertical: wp(12),
    borderTopWidth: 1,
    borderBottomWidth: 1,
    borderColor: theme.metagroupBorder,
    backgroundColor: theme.white,
    ...markInside,
  },
  emblem: {
    width: wp(42),
    height: wp(42),
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: wp(21),
    backgroundColor: theme.transparentGreen,
  },
  text: { flex: 1 },
}));
