import type { StyleProp, ViewStyle } from 'react-native';
import { Label } from './Label';
import { Pressable } from './Pressable';
import { nz } from './sizes';
import { createUseStyles } from './styles';
import { theme } from './theme';
import { useLayoutElement } from './useLayoutElement';

interface ChipProps {
  label: string;
  isCurrent: boolean;
  onPress: () => void;
  disabled?: boolean;
  /** Registers its position for the tours. */
  element?: string;
  style?: StyleProp<ViewStyle>;
}

/** One choice in a row of filters. Give the row the role "tablist". */
export const Chip = ({ label, isCurrent, element, style, ...press }: ChipProps) => {
  const styles = useStyles();
  const layoutElement = useLayoutElement(element);
  return (
    <Pressable
      {...layoutElement}
      {...press}
      role="tab"
      aria-selected={isCurrent}
      style={[styles.chip, isCurrent && styles.current, style]}
    >
      <Label medium color={isCurrent ? 'white' : 'textGrey'}>
        {label}
      </Label>
    </Pressable>
  );
};

const useStyles = createUseStyles(() => ({
  chip: {
    height: nz(36),
    paddingHorizontal: nz(14),
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: nz(18),
    backgroundColor: theme.tagBg,
  },
  current: { backgroundColor: theme.dark2 },
}));
