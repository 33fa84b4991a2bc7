import { View } from 'react-native';
import { Icon } from '@/ui/Icon';
import { createUseStyles } from '@/ui/styles';
import { theme } from '@/ui/theme';

/** The first word that the subject contains chooses the icon. */
const ICONS = [
  ['Penarikan', 'banknote-arrow-down'],
  ['Deposit', 'banknote-arrow-up'],
  ['Pemindahan', 'arrow-left-right'],
] as const;

export const SubjectIcon = ({ subject, isRead = false }: { subject?: string; isRead?: boolean }) => {
  const styles = useStyles();
  const name = ICONS.find(([word]) => subject?.includes(word))?.[1] ?? 'bell';
  return (
    <View style={[styles.circle, isRead && styles.read]}>
      <Icon name={name} size={18} color={isRead ? theme.textGrey : theme.mainColor} />
    </View>
  );
};

const useStyles = createUseStyles(({ wp }) => ({
  circle: {
    width: wp(36),
    height: wp(36),
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: wp(18),
    backgroundColor: theme.transparentGreen,
  },
  read: { backgroundColor: theme.white },
}));
