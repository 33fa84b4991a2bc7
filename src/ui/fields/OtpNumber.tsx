import { type Ref, useEffect, useImperativeHandle, useRef, useState } from 'react';
import { TextInput, View } from 'react-native';
import { useField } from '../form/useField';
import { MAX_TEXT_SCALE } from '../sizes';
import { createUseStyles } from '../styles';
import { fonts, theme } from '../theme';
import { changeBox, type CodeBoxes, deleteBefore, NO_CODE } from './codeBoxes';

export interface OtpHandle {
  clear: () => void;
}

interface OtpNumberProps {
  ref?: Ref<OtpHandle>;
  /** Called with the digits entered so far, whenever they change. */
  onOtpChanged?: (code: string) => void;
  /** "red" marks a wrong code. */
  themeColor?: 'light' | 'dark' | 'red';
  onSubmitEditing?: () => void;
  autoFocus?: boolean;
}

/** Six boxes for a one-time code, which can also be pasted or filled in by the phone. */
export const OtpNumber = ({
  ref,
  onOtpChanged,
  themeColor = 'light',
  onSubmitEditing,
  autoFocus,
}: OtpNumberProps) => {
  const styles = useStyles();
  const { rootRef, setTyping } = useField();
  const inputs = useRef<(TextInput | null)[]>([]);
  // Digits can arrive faster than the boxes render.
  const latest = useRef(NO_CODE);
  const [{ digits }, setBoxes] = useState(NO_CODE);

  const change = (next: CodeBoxes) => {
    const before = latest.current.digits.join('');
    latest.current = next;
    setBoxes(next);
    inputs.current[next.cursor]?.focus();
    const code = next.digits.join('');
    if (code !== before) onOtpChanged?.(code);
  };
  useImperativeHandle(ref, () => ({ clear: () => change(NO_CODE) }));

  useEffect(() => {
    if (!autoFocus) return;
    // Nothing can be focused under the loader, which closes just as the boxes mount.
    const timer = setTimeout(() => inputs.current[0]?.focus());
    return () => clearTimeout(timer);
  }, [autoFocus]);

  const boxStyle = (digit: string) => [
    styles.box,
    themeColor === 'dark' && [styles.white, !digit && styles.empty],
    themeColor === 'red' && styles.wrong,
  ];
  return (
    <View ref={rootRef} role="group" aria-label="Kode OTP" style={styles.row}>
      {digits.map((digit, box) => (
        <TextInput
          key={box}
          ref={(input) => {
            inputs.current[box] = input;
          }}
          testID={`digit_${box}`}
          aria-label={`Angka ke-${box + 1} dari ${digits.length}`}
          value={digit}
          onChangeText={(text) => change(changeBox(latest.current, box, text))}
          onKeyPress={(event) => {
            if (event.nativeEvent.key !== 'Backspace' || latest.current.digits[box]) return;
            // Otherwise the key would also delete in the box that gets the focus.
            event.preventDefault();
            change(deleteBefore(latest.current, box));
          }}
          onFocus={() => setTyping(true)}
          onBlur={() => setTyping(false)}
          onSubmitEditing={onSubmitEditing}
          autoComplete="one-time-code"
          autoCorrect={false}
          inputMode="numeric"
          maxFontSizeMultiplier={MAX_TEXT_SCALE}
          style={boxStyle(digit)}
        />
      ))}
    </View>
  );
};

const useStyles = createUseStyles(({ nz, wp }) => ({
  row: { flexDirection: 'row', justifyContent: 'center', gap: wp(6) },
  box: {
    width: wp(40),
    height: wp(55),
    padding: 0,
    borderWidth: 0.5,
    borderRadius: wp(8),
    borderColor: theme.mainColor,
    backgroundColor: theme.opacityGreen,
    fontFamily: fonts.bold,
    fontSize: nz(18),
    color: theme.mainColor,
    textAlign: 'center',
    outlineOffset: -1,
  },
  white: { fontSize: nz(24), color: theme.white },
  empty: { backgroundColor: theme.darkChart, borderColor: theme.pendingTitle },
  wrong: { backgroundColor: theme.opacityRed, borderColor: theme.red1, color: theme.red1 },
}));
