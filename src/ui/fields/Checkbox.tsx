import type { ReactNode } from 'react';
import { Text, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';
import { useDidUpdateEffect } from '@/services/hooks';
import { Icon } from '../Icon';
import { nz, wp } from '../sizes';
import { createUseStyles } from '../styles';
import { fonts, theme } from '../theme';
import { Toggle, type ToggleProps } from './Toggle';
import { useHeld } from './useHeld';

interface CheckboxProps extends ToggleProps {
  value?: boolean | number | null;
  /** Told after every change, those by the screen too. */
  onCheckChange?: (isTicked: boolean) => void;
  label?: string;
  /** In place of the label. It may hold links: only the box takes presses. */
  renderLabel?: () => ReactNode;
  /** Presses go to `readOnlyChange` and leave the box as it is. */
  readOnly?: boolean;
  readOnlyChange?: () => void;
  rootStyle?: StyleProp<ViewStyle>;
  labelStyle?: StyleProp<TextStyle>;
}

/** A box to tick, for consents. */
export const Checkbox = ({
  value,
  onCheckChange,
  label = '',
  renderLabel,
  readOnly,
  readOnlyChange,
  rootStyle,
  labelStyle,
  ...touchable
}: CheckboxProps) => {
  const styles = useStyles();
  const [isTicked, setTicked] = useHeld(!!value);
  useDidUpdateEffect(() => onCheckChange?.(isTicked), [isTicked]);

  const press = () => {
    if (readOnly && readOnlyChange) readOnlyChange();
    else setTicked(!isTicked);
  };
  return (
    <View style={[styles.row, rootStyle]}>
      <Toggle
        name={label}
        {...touchable}
        role="checkbox"
        isOn={isTicked}
        onPress={press}
        style={[styles.box, isTicked && styles.ticked]}
      >
        {isTicked && <Icon name="check" size={wp(14)} color={theme.white} />}
      </Toggle>
      {renderLabel ? renderLabel() : <Text style={[styles.label, labelStyle]}>{label}</Text>}
    </View>
  );
};

const useStyles = createUseStyles(() => ({
  row: { flexDirection: 'row', alignItems: 'flex-start', gap: wp(10) },
  box: {
    width: wp(20),
    height: wp(20),
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: wp(4),
    borderColor: theme.mainColor,
  },
  ticked: { backgroundColor: theme.mainColor },
  label: { flex: 1, fontFamily: fonts.regular, fontSize: nz(12), lineHeight: nz(20), color: theme.dark2 },
}));
