import { useEffect, useEffectEvent, useLayoutEffect, useRef } from 'react';
import { View } from 'react-native';
import { keyProps } from '@/platform/desktop';
import { takeFocus } from '@/platform/focus';
import { useParams } from '@/services/navigation';
import { failureText } from '@/services/session';
import { Label } from '@/ui/Label';
import { Logo } from '@/ui/Logo';
import { wp } from '@/ui/sizes';
import { createUseStyles } from '@/ui/styles';
import { TextButton } from '@/ui/TextButton';
import { useHeader } from '@/ui/useHeader';
import { AuthPage } from '../parts/AuthPage';
import { releaseLatch } from '../parts/releaseLatch';
import { Keypad } from './Keypad';
import { PinDots } from './PinDots';
import type { PinStep } from './step';
import { steps } from './steps';
import { useBiometricSignIn } from './useBiometricSignIn';
import { PIN_LENGTH, usePin } from './usePin';

/** The one page on which a PIN is typed. Its mode says what for. */
const PinRegistration = () => {
  const styles = useStyles();
  const params = useParams<'pinRegistration'>();
  const { mode = 'VERIFY_PIN', origin } = params;
  const { header, title, text, track, complete, onRefused, onForgotten } = steps[mode] ?? UNKNOWN;
  const { pin, isWrong, add, erase, clear, refuse } = usePin();
  const biometricKey = useBiometricSignIn(mode === 'VERIFY_PIN');
  useHeader({ headerShown: header !== undefined, title: header });

  const open = useEffectEvent(() => {
    releaseLatch();
    track?.(origin);
  });
  useEffect(() => open(), []);

  const submit = async (digits: string) => {
    releaseLatch();
    try {
      await complete?.({ pin: digits, params, clear, refuse });
    } catch (failure) {
      refuse(failureText(failure));
      await onRefused?.(failure, params);
    }
  };
  const type = (digit: string) => {
    add(digit);
    if (pin.length === PIN_LENGTH - 1) void submit(pin + digit);
  };

  const pad = useRef<View>(null);
  // Whenever the page comes to the front: a keyboard types at once.
  useLayoutEffect(() => takeFocus(pad.current), []);
  const keys = Object.fromEntries([...'0123456789'].map((digit) => [digit, () => type(digit)]));

  return (
    <AuthPage>
      <View ref={pad} tabIndex={-1} {...keyProps({ ...keys, Backspace: erase })} style={styles.pad}>
        {header === undefined && !text && <Logo width={72} />}
        <View style={styles.head}>
          <Label role="heading" bold center size={text ? 18 : 14} color="white">
            {title}
          </Label>
          {text && (
            <Label center size={12} line={19} color="tabTextColor">
              {text}
            </Label>
          )}
        </View>
        <PinDots count={pin.length} isWrong={isWrong} />
        <Keypad onDigit={type} onErase={erase} extra={biometricKey} />
        {onForgotten && (
          <TextButton testID="btn_pin_forgot_pin" label="Lupa Pin?" onPress={() => onForgotten(params)} />
        )}
      </View>
    </AuthPage>
  );
};

export default PinRegistration;

const UNKNOWN: PinStep = { header: '', title: '' };

const useStyles = createUseStyles(() => ({
  pad: { alignItems: 'center', gap: wp(16), outlineWidth: 0 },
  head: { gap: wp(8), paddingHorizontal: wp(12) },
}));
