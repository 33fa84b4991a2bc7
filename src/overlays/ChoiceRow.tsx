import { View } from 'react-native';
import { Toggle } from '@/ui/fields/Toggle';
import { Icon } from '@/ui/Icon';
import { Label } from '@/ui/Label';
import { createUseStyles } from '@/ui/styles';
import { theme } from '@/ui/theme';

interface ChoiceRowProps {
  label: string;
  isChosen: boolean;
  onPress: () => void;
}

export const ChoiceRow = ({ label, isChosen, onPress }: ChoiceRowProps) => {
  const styles = useStyles();
  return (
    <Toggle
      role="radio"
      name={label}
      testID={label}
      isOn={isChosen}
      hitSlop={0}
      onPress={onPress}
      style={styles.row}
    >
      <Label medium color={isChosen ? 'mainColor' : 'dark2'} style={styles.label}>
        {label}
      </Label>
      {isChosen && (
        <View style={styles.badge}>
          <Icon name="check" size={12} color={theme.white} />
        </View>
      )}
    </Toggle>
  );
};

const useStyles = createUseStyles(({ wp }) => ({
  row: { flexDirection: 'row', alignItems: 'center', gap: wp(10), minHeight: wp(44), paddingVertical: wp(8) },
  label: { flex: 1 },
  badge: {
    width: wp(20),
    height: wp(20),
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: wp(10),
    backgroundColor: theme.mainColor,
  },
}));
