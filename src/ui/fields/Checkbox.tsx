import type { ReactNode } from 'react';
import { View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';
import { useField, type FormFieldProps } from '../form/useField';
import { Icon } from '../Icon';
import { Label } from '../Label';
import { createUseStyles } from '../styles';
import { theme } from '../theme';
import { FieldError } from './FieldError';
import { Toggle, type ToggleProps } from './Toggle';

interface CheckboxProps extends ToggleProps, FormFieldProps {
  value?: boolean | number | null;
  onCheckChange?: (isChecked: boolean) => void;
  label?: string;
  error?: string;
  /** Replaces the label. */
  renderLabel?: () => ReactNode;
  /** Presses go to `readOnlyChange` and leave the box as it is. */
  readOnly?: boolean;
  readOnlyChange?: () => void;
  rootStyle?: StyleProp<ViewStyle>;
  labelStyle?: StyleProp<TextStyle>;
}

/** A checkbox with a label, for consents. */
export const Checkbox = ({
  value,
  onCheckChange,
  label = '',
  error,
  fieldRef,
  renderLabel,
  readOnly,
  readOnlyChange,
  rootStyle,
  labelStyle,
  ...touchable
}: CheckboxProps) => {
  const styles = useStyles();
  const { rootRef, controlProps } = useField(fieldRef);
  const isChecked = !!value;

  const press = () => {
    if (readOnly && readOnlyChange) readOnlyChange();
    else onCheckChange?.(!isChecked);
  };
  return (
    <View ref={rootRef} collapsable={false} style={rootStyle}>
      <View {...controlProps} style={styles.row}>
        <Toggle
          name={label}
          {...touchable}
          role="checkbox"
          isOn={isChecked}
          onPress={press}
          style={[styles.box, isChecked && styles.checked]}
        >
          {isChecked && <Icon name="check" size={14} color={theme.white} />}
        </Toggle>
        <View style={styles.label}>
          {renderLabel ? (
            renderLabel()
          ) : (
            <Label line={20} style={labelStyle}>
              {label}
            </Label>
          )}
        </View>
      </View>
      <FieldError error={error} />
    </View>
  );
};

const useStyles = createUseStyles(({ nz, sp }) => ({
  row: { flexDirection: 'row', alignItems: 'flex-start', gap: sp(10) },
  box: {
    width: sp(20),
    height: sp(20),
    // Level with the label's first line, which grows with the screen's height.
    marginTop: Math.max(0, nz(20) - sp(20)) / 2,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: sp(4),
    borderColor: theme.mainColor,
  },
  checked: { backgroundColor: theme.mainColor },
  label: { flex: 1 },
}));
