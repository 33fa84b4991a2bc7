import { type Ref, useEffect, useImperativeHandle, useRef, useState } from 'react';
import { TextInput, View } from 'react-native';
import { nz, wp } from '../sizes';
import { createUseStyles } from '../styles';
import { fonts, theme } from '../theme';
import { changeBox, type CodeBoxes, deleteBefore, NO_CODE } from './codeBoxes';

/** For a screen that empties the boxes. */
export interface OtpHandle {
  clear: () => void;
}

interface OtpNumberProps {
  ref?: Ref<OtpHandle>;
  /** Told the digits that are there, whenever they change. */
  onOtpChanged?: (code: string) => void;
  /** "red" marks a wrong code. */
  themeColor?: 'light' | 'dark' | 'red';
  /** The keyboard's return key. */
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
  const inputs = useRef<(TextInput | null)[]>([]);
  // Digits can come faster than the boxes are drawn.
  const latest = useRef(NO_CODE);
  const [{ digits }, show] = useState(NO_CODE);

  const change = (next: CodeBoxes) => {
    const before = latest.current.digits.join('');
    latest.current = next;
    show(next);
    inputs.current[next.cursor]?.focus();
    const code = next.digits.join('');
    if (code !== before) onOtpChanged?.(code);
  };
  useImperativeHandle(ref, () => ({ clear: () => change(NO_CODE) }));

  useEffect(() => {
    if (!autoFocus) return;
    // Nothing takes the focus under a loader, which goes in the moment in which the boxes come.
    const timer = setTimeout(() => inputs.current[0]?.focus());
    return () => clearTimeout(timer);
  }, [autoFocus]);

  const look = (digit: string) => [
    styles.box,
    themeColor === 'dark' && [styles.white, !digit && styles.empty],
    themeColor === 'red' && styles.wrong,
  ];
  return (
    <View role="group" aria-label="Kode OTP" style={styles.row}>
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
            // The key would take a digit from the box that the cursor goes to.
            event.preventDefault();
            change(deleteBefore(latest.current, box));
          }}
          onSubmitEditing={onSubmitEditing}
          autoComplete="one-time-code"
          autoCorrect={false}
          inputMode="numeric"
          style={look(digit)}
        />
      ))}
    </View>
  );
};

const useStyles = createUseStyles(() => ({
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
  },
  white: { fontSize: nz(24), color: theme.white },
  empty: { backgroundColor: theme.darkChart, borderColor: theme.pendingTitle },
  wrong: { backgroundColor: theme.opacityRed, borderColor: theme.red1, color: theme.red1 },
}));
