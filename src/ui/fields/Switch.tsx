import { useState } from 'react';
import { Animated } from 'react-native';
import { showToast } from '@/store/overlays';
import { useToggleAnimation } from '../motion';
import { useSizes } from '../sizes';
import { createUseStyles } from '../styles';
import { theme } from '../theme';
import { Toggle } from './Toggle';

interface SwitchProps {
  /** The accessibility label. */
  name: string;
  /** The initial position; later presses or `forceValue` decide. The knob's colour always follows `value`. */
  value?: boolean;
  setValue?: (value: boolean) => void;
  disabled?: boolean;
  forceValue?: boolean;
  /** The switch can't be used yet, and a press tells why. */
  info?: boolean;
  testID?: string;
}

/** Presses are ignored this long after a change, to give its request time. */
const LOCK_MS = 800;

export const Switch = ({
  value = false,
  setValue,
  disabled = false,
  forceValue,
  info = false,
  ...touchable
}: SwitchProps) => {
  const styles = useStyles();
  const { nz } = useSizes();
  const [position, setPosition] = useState(value);
  const [isLocked, setLocked] = useState(false);
  const isOn = !info && (forceValue ?? position);
  const isInactive = disabled || isLocked;
  const translateX = useToggleAnimation(isOn).interpolate({ inputRange: [0, 1], outputRange: [0, nz(23)] });

  const change = () => {
    setLocked(true);
    setTimeout(() => setLocked(false), LOCK_MS);
    setPosition(!isOn);
    setValue?.(!isOn);
  };
  const explain = () =>
    showToast('Please select order direction first before use take profit & stop loss', 'info');

  return (
    <Toggle
      {...touchable}
      role="switch"
      isOn={isOn}
      disabled={isInactive && !info}
      onPress={info ? explain : change}
      style={[
        styles.bar,
        !value && styles.off,
        isInactive && styles.inactive,
        isOn && styles.on,
        disabled && isOn && styles.faded,
      ]}
    >
      <Animated.View style={[styles.circle, value && styles.white, { transform: [{ translateX }] }]} />
    </Toggle>
  );
};

const useStyles = createUseStyles(({ nz }) => ({
  bar: {
    width: nz(46),
    height: nz(23),
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: nz(20),
    borderColor: 'transparent',
    backgroundColor: theme.darkWhite,
  },
  off: { borderColor: theme.toggleTrade },
  inactive: { borderColor: 'transparent', backgroundColor: theme.inactive },
  on: { backgroundColor: theme.mainColor },
  /** For a disabled switch that is on. One that is off is grey already. */
  faded: { opacity: 0.5 },
  circle: {
    width: nz(17),
    height: nz(17),
    marginLeft: nz(2),
    borderRadius: nz(9),
    backgroundColor: theme.toggleTrade,
    boxShadow: `0 2px 4px ${theme.shadowColor}40`,
  },
  white: { backgroundColor: theme.white },
}));
