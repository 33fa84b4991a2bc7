import { useRef } from 'react';
import { type StyleProp, type TextInput, type TextInputProps, View, type ViewStyle } from 'react-native';
import { CaretInput } from '@/ui/fields/CaretInput';
import { FieldError } from '@/ui/fields/FieldError';
import { useField } from '@/ui/form/useField';
import { Icon } from '@/ui/Icon';
import { Label } from '@/ui/Label';
import { Pressable } from '@/ui/Pressable';
import { useSizes } from '@/ui/sizes';
import { createUseStyles, markInside } from '@/ui/styles';
import { fonts, theme } from '@/ui/theme';
import { type Bounds, type Direction, normalize, press, type Step } from '../shared/stepperRules';

export interface AdjustableInputProps extends Bounds, Omit<TextInputProps, 'value' | 'style'> {
  /** The accessibility label. */
  name: string;
  /** The caller holds the value, so what is shown is what is sent. */
  value: string | number;
  onValueChange: (value: string) => void;
  /** A title above the field. */
  label?: string;
  /** The unit, shown after the value. */
  prefix?: string;
  error?: string;
  darkMode?: boolean;
  rootStyle?: StyleProp<ViewStyle>;
  /** The framed row: its height, border and fill. */
  frameStyle?: StyleProp<ViewStyle>;
}

interface Rules {
  step: Step;
  /** Shown in place of the value. */
  display?: string;
  /** Returns the new value, or undefined to reject the keystroke. */
  onType: (typed: string, previous: string) => string | undefined;
}

/** A number that is typed, or stepped with minus and plus. */
export const AdjustableInput = ({
  name,
  value,
  onValueChange,
  step,
  display,
  onType,
  minimumValue,
  maximumValue,
  digit,
  label,
  prefix,
  error,
  darkMode,
  rootStyle,
  frameStyle,
  onFocus,
  onBlur,
  ...input
}: AdjustableInputProps & Rules) => {
  const styles = useStyles();
  const { tightTextScale } = useSizes();
  const { rootRef, controlProps, setTyping } = useField();
  const inputRef = useRef<TextInput>(null);
  const text = normalize(String(value));
  const color = darkMode ? 'white' : 'dark1';

  const report = (next: string | undefined) => {
    if (next !== undefined) onValueChange(next);
  };
  const button = (direction: Direction) => (
    <Pressable
      role="button"
      aria-label={`${direction > 0 ? 'Tambah' : 'Kurangi'} ${name}`}
      onPress={() => report(press(text, direction, step, { minimumValue, maximumValue, digit }))}
      style={({ pressed }) => [styles.button, darkMode && styles.darkButton, pressed && styles.pressed]}
    >
      <Icon name={direction > 0 ? 'plus' : 'minus'} fontSize={16} color={theme[color]} />
    </Pressable>
  );

  return (
    <View ref={rootRef} collapsable={false} style={[styles.root, rootStyle]}>
      {!!label && (
        <Label medium color={darkMode ? 'tabTextColor' : 'dark2'}>
          {label}
        </Label>
      )}
      <View {...controlProps} style={[styles.frame, darkMode && styles.darkFrame, frameStyle]}>
        {button(-1)}
        <Pressable
          accessible={false}
          tabIndex={-1}
          onPress={() => inputRef.current?.focus()}
          style={styles.field}
        >
          <CaretInput
            selectTextOnFocus
            keyboardType="numeric"
            inputMode="decimal"
            returnKeyType="done"
            autoComplete="off"
            maxFontSizeMultiplier={tightTextScale}
            placeholderTextColor={theme.metagroup}
            {...input}
            ref={inputRef}
            aria-label={name}
            value={display ?? text}
            onChangeText={(typed) => report(onType(typed, text))}
            onFocus={(event) => {
              setTyping(true);
              onFocus?.(event);
            }}
            onBlur={(event) => {
              setTyping(false);
              onBlur?.(event);
            }}
            style={[styles.input, !!prefix && styles.beforeUnit, { color: theme[color] }]}
          />
          {!!prefix && (
            <Label medium tight size={13} color={darkMode ? 'tabTextColor' : 'textGrey'} style={styles.unit}>
              {prefix}
            </Label>
          )}
        </Pressable>
        {button(1)}
      </View>
      <FieldError error={error} isDark={darkMode} />
    </View>
  );
};

const useStyles = createUseStyles(({ nz, sp }) => ({
  root: { gap: nz(6) },
  frame: {
    flexDirection: 'row',
    height: nz(46),
    overflow: 'hidden',
    borderWidth: 1,
    borderRadius: nz(8),
    borderColor: theme.borderCreateLiveColor,
    backgroundColor: theme.white,
  },
  darkFrame: { borderColor: theme.bgIdUser, backgroundColor: theme.darkChart },
  button: {
    width: sp(44),
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: theme.lightGrey1,
    ...markInside,
  },
  darkButton: { backgroundColor: theme.unFilledProgressCircle },
  pressed: { opacity: 0.6 },
  field: { flex: 1, flexDirection: 'row', alignItems: 'center' },
  input: {
    flexGrow: 1,
    flexShrink: 1,
    flexBasis: nz(42),
    minWidth: 0,
    height: '100%',
    padding: 0,
    textAlign: 'center',
    fontFamily: fonts.bold,
    fontSize: nz(14),
    fontVariant: ['tabular-nums'],
    outlineWidth: 0,
    outlineStyle: 'solid',
  },
  beforeUnit: { textAlign: 'right' },
  unit: { flexGrow: 1.2, marginLeft: sp(4) },
}));
