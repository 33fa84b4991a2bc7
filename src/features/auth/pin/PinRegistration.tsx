import { useEffect, useEffectEvent, useLayoutEffect, useRef, useState } from 'react';
import { View } from 'react-native';
import { ENUM_PIN } from '@/config/constants';
import { keyProps } from '@/platform/input/desktop';
import { takeFocus } from '@/platform/input/focus';
import { wait } from '@/platform/wait';
import { isInFront, usePage } from '@/services/hooks/front';
import { useParams } from '@/services/navigation';
import { failureText } from '@/services/session';
import { removeToastController } from '@/store/overlays';
import { Label } from '@/ui/Label';
import { Logo } from '@/ui/images/Logo';
import { TAP_GUARD_MS } from '@/ui/TapGuard';
import { createUseStyles } from '@/ui/styles';
import { TextButton } from '@/ui/buttons/TextButton';
import { useHeader } from '@/ui/page/useHeader';
import { AuthPage } from '../parts/AuthPage';
import { loginIfRequired } from '../showFailure';
import { Keypad } from './Keypad';
import { PinDots } from './PinDots';
import type { PinStep } from './types';
import { steps } from './steps';
import { useBiometricSignIn } from './useBiometricSignIn';
import { PIN_LENGTH, usePin } from './usePin';

/** The PIN entry page of all flows. Its mode decides what the PIN is for. */
const PinRegistration = () => {
  const styles = useStyles();
  const params = useParams<'pinRegistration'>();
  const { mode = ENUM_PIN.VERIFY_PIN } = params;
  const step = steps[mode] ?? UNKNOWN;
  const { header, hasLogo, title, text, onForgotten } = step;
  const { pin, isWrong, add, erase, clear, refuse } = usePin();
  const biometricKey = useBiometricSignIn(mode === 'VERIFY_PIN');
  useHeader({ headerShown: header !== undefined, title: header });

  const open = useEffectEvent(() => {
    step.track?.(params.origin);
  });
  useEffect(() => open(), []);

  const [isChecking, setChecking] = useState(false);
  const [sixthDigit, setSixthDigit] = useState('');
  const page = usePage();
  const isHere = () => isInFront(page);
  const submit = async (digits: string) => {
    removeToastController();
    try {
      await step.complete?.({ pin: digits, params, clear, refuse, isHere });
    } catch (failure) {
      refuse(failureText(failure));
      if (!loginIfRequired(failure) && isHere()) await step.onRefused?.(failure, params);
    }
  };
  const type = (digit: string) => {
    if (isChecking || digit === sixthDigit) return;
    const digits = add(digit);
    const isComplete = digits.length === PIN_LENGTH;
    setSixthDigit(isComplete ? digit : '');
    if (!isComplete) return;
    setChecking(true);
    void submit(digits).finally(() => setChecking(false));
    // Offline, the check can fail before the second tap of a double tap, which mustn't start a new PIN.
    void wait(TAP_GUARD_MS).then(() => setSixthDigit(''));
  };

  const pad = useRef<View>(null);
  // In a browser, covered pages are frozen, and React repeats this effect when they come back. So a hardware
  // keyboard works on every visit.
  useLayoutEffect(() => takeFocus(pad.current), []);
  const keys = Object.fromEntries([...'0123456789'].map((digit) => [digit, () => type(digit)]));

  return (
    <AuthPage>
      <View
        ref={pad}
        tabIndex={-1}
        importantForAccessibility="yes"
        {...keyProps({ ...keys, Backspace: erase })}
        style={styles.pad}
      >
        <View style={styles.head}>
          {hasLogo && <Logo width={84} />}
          <Label role="heading" bold center size={text ? 18 : 14} color="white">
            {title}
          </Label>
          {!!text && (
            <Label center size={13} line={20} color="tabTextColor">
              {text}
            </Label>
          )}
          <PinDots count={pin.length} isWrong={isWrong} />
        </View>
        <Keypad onDigit={type} onErase={erase} extra={biometricKey} />
        <View style={styles.foot}>
          {onForgotten && (
            <TextButton testID="btn_pin_forgot_pin" label="Lupa Pin?" onPress={() => onForgotten(params)} />
          )}
        </View>
      </View>
    </AuthPage>
  );
};

export default PinRegistration;

const UNKNOWN: PinStep = { header: '', title: '' };

/** Keeps the keypad in the same place in every step. */
const useStyles = createUseStyles(({ nz, wp }) => ({
  pad: { flexGrow: 1, outlineWidth: 0 },
  head: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: wp(12) },
  foot: { height: nz(20), marginTop: wp(16), alignItems: 'center' },
}));
