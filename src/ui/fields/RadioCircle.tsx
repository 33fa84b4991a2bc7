import { View } from 'react-native';
import { createUseStyles } from '../styles';
import { theme } from '../theme';
import { Toggle, type ToggleProps } from './Toggle';

interface RadioCircleProps extends ToggleProps {
  isChosen: boolean;
}

/** The circle of every radio. Disabled ones don't show which is chosen. */
export const RadioCircle = ({ isChosen, ...touchable }: RadioCircleProps) => {
  const styles = useStyles();
  const { disabled } = touchable;
  return (
    <Toggle
      {...touchable}
      role="radio"
      isOn={isChosen}
      style={[styles.circle, isChosen && styles.chosen, disabled && styles.disabled]}
    >
      {isChosen && !disabled && <View style={styles.dot} />}
    </Toggle>
  );
};

/** The circle alone, in a row that is itself the radio. */
export const RadioMark = ({ isChosen }: { isChosen: boolean }) => {
  const styles = useStyles();
  return (
    <View style={[styles.circle, isChosen && styles.chosen]}>{isChosen && <View style={styles.dot} />}</View>
  );
};

const useStyles = createUseStyles(({ nz }) => ({
  circle: {
    width: nz(20),
    height: nz(20),
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: nz(10),
    borderColor: theme.borderMenuItem,
    backgroundColor: theme.white,
  },
  chosen: { borderColor: theme.mainColor },
  disabled: { borderWidth: 0, backgroundColor: '#E9ECEF' },
  dot: { width: nz(7.5), height: nz(7.5), borderRadius: nz(4), backgroundColor: theme.mainColor },
}));
