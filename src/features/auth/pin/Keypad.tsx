import type { ReactNode } from 'react';
import { View } from 'react-native';
import { Icon, type IconName } from '@/ui/Icon';
import { Label } from '@/ui/Label';
import { Pressable } from '@/ui/Pressable';
import { createUseStyles } from '@/ui/styles';
import { theme } from '@/ui/theme';

/** Explicit rows: on a phone, rounding can wrap a line whose widths add up exactly. */
const ROWS = ['123', '456', '789'];

interface KeypadProps {
  onDigit: (digit: string) => void;
  onErase: () => void;
  /** An optional key at the lower left. */
  extra?: { icon: IconName; name: string; onPress: () => void };
}

export const Keypad = ({ onDigit, onErase, extra }: KeypadProps) => {
  const styles = useStyles();
  const digitKey = (digit: string) => (
    <Key key={digit} id={digit} name={digit} onPress={() => onDigit(digit)}>
      <Label medium size={26} color="greenDemo">
        {digit}
      </Label>
    </Key>
  );
  return (
    <View style={styles.keypad}>
      {ROWS.map((row) => (
        <View key={row} style={styles.row}>
          {[...row].map(digitKey)}
        </View>
      ))}
      <View style={styles.row}>
        {extra ? (
          <Key id="biometric" name={extra.name} onPress={extra.onPress}>
            <Icon name={extra.icon} fontSize={28} color={theme.greenDemo} />
          </Key>
        ) : (
          <View style={styles.place} />
        )}
        {digitKey('0')}
        <Key id="back" name="Hapus" onPress={onErase}>
          <Icon name="delete" fontSize={26} color={theme.greenDemo} />
        </Key>
      </View>
    </View>
  );
};

interface KeyProps {
  id: string;
  name: string;
  onPress: () => void;
  children: ReactNode;
}

const Key = ({ id, name, onPress, children }: KeyProps) => {
  const styles = useStyles();
  return (
    <Pressable
      role="button"
      aria-label={name}
      testID={`btn_pin_number_${id}`}
      onPress={onPress}
      style={styles.place}
    >
      {({ pressed }) => (
        <View style={[styles.key, id === name && styles.digit, pressed && styles.pressed]}>{children}</View>
      )}
    </Pressable>
  );
};

const useStyles = createUseStyles(({ nz, wp }) => ({
  keypad: { alignSelf: 'center' },
  row: { flexDirection: 'row' },
  place: {
    width: wp(96),
    height: nz(70),
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: nz(35),
  },
  key: {
    width: nz(60),
    height: nz(60),
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: nz(30),
  },
  digit: { backgroundColor: theme.greyContainer },
  pressed: { backgroundColor: theme.dark2 },
}));
