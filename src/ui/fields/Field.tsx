import { useState, type ReactNode } from 'react';
import { View, type StyleProp, type ViewStyle } from 'react-native';
import { useField, type FormFieldProps } from '../form/useField';
import { Label } from '../Label';
import { createUseStyles } from '../styles';
import { theme } from '../theme';
import { FieldError } from './FieldError';
import { Star } from './Star';

/** What every field takes. */
export interface FieldProps extends FormFieldProps {
  /** Shown on the top border of the box. */
  label?: string;
  isRequired?: boolean;
  /** Shown under the box, which turns red. A list is shown as bullets. */
  error?: string | string[];
  disabled?: boolean;
  /** Stands under the box and is kept in view with it while the user types. */
  renderBelow?: () => ReactNode;
  /** Size and margins. */
  rootStyle?: StyleProp<ViewStyle>;
  /** The bordered box. */
  boxStyle?: StyleProp<ViewStyle>;
}

/** The frame that all fields share. */
export const Field = ({
  label,
  isRequired,
  error = '',
  disabled,
  rootStyle,
  boxStyle,
  fieldRef,
  opensKeyboard,
  renderBelow,
  children,
}: FieldProps & { opensKeyboard?: boolean; children: ReactNode }) => {
  const styles = useStyles();
  const [isActive, setActive] = useState(false);
  const { rootRef, controlProps, setTyping } = useField(fieldRef);
  const onFocusChange = (hasFocus: boolean) => {
    setActive(hasFocus);
    if (opensKeyboard) setTyping(hasFocus);
  };
  const hasError = error.length > 0;
  return (
    <View ref={rootRef} collapsable={false} style={[styles.field, rootStyle]}>
      <View
        {...controlProps}
        onFocus={() => onFocusChange(true)}
        onBlur={() => onFocusChange(false)}
        style={[
          styles.box,
          isActive && styles.active,
          hasError && styles.error,
          isActive && hasError && styles.errorRing,
          disabled && styles.disabled,
          boxStyle,
        ]}
      >
        {children}
      </View>
      {!!label && (
        <View style={styles.label}>
          <View style={styles.aroundLabel}>
            <View style={[styles.notch, disabled && styles.disabledNotch]} />
            <Label
              medium
              size={10}
              line={LABEL_LINE}
              color={hasError ? 'red1' : isActive ? 'mainColor' : 'grey1'}
            >
              {label}
              {isRequired && <Star />}
            </Label>
          </View>
        </View>
      )}
      <FieldError error={error} />
      {renderBelow?.()}
    </View>
  );
};

const LABEL_LINE = 12;

const useStyles = createUseStyles(({ nz, wp }) => {
  const labelBottom = nz(LABEL_LINE) - Math.round(wp(6));
  return {
    field: { width: '100%', marginTop: wp(25) },
    box: {
      flexDirection: 'row',
      alignItems: 'center',
      height: nz(50),
      borderWidth: 1,
      borderRadius: wp(10),
      borderColor: theme.borderCreateLiveColor,
    },
    // A long label grows upwards: its last line lies on the border, and never over what is typed.
    label: {
      position: 'absolute',
      top: labelBottom,
      height: 0,
      left: wp(12),
      right: 0,
      alignItems: 'flex-start',
      justifyContent: 'flex-end',
      pointerEvents: 'none',
    },
    aroundLabel: { paddingHorizontal: wp(4) },
    // Hides the border and the focus ring behind the label, and no more: on a background of another colour,
    // anything larger would show as a patch.
    notch: {
      position: 'absolute',
      bottom: labelBottom - 1.4,
      left: 0,
      right: 0,
      height: 2.4,
      backgroundColor: theme.lightGrey1,
    },
    // A disabled field has no focus ring. Begins a hair above the border: both are rounded to whole pixels.
    disabledNotch: { bottom: labelBottom - 2.35, backgroundColor: theme.metagroupBorder },
    active: { borderColor: theme.mainColor, boxShadow: `0 0 0 1px ${theme.mainColor}` },
    errorRing: { boxShadow: `0 0 0 1px ${theme.red1}` },
    error: { borderColor: theme.red1 },
    disabled: { backgroundColor: theme.metagroupBorder },
  };
});
