import { useState, type ReactNode } from 'react';
import { Text, View, type StyleProp, type ViewStyle } from 'react-native';
import { nz, wp } from '../sizes';
import { createUseStyles } from '../styles';
import { fonts, theme } from '../theme';
import { FieldError } from './FieldError';
import { Star } from './Star';

/** What every field takes. */
export interface FieldProps {
  /** Stands on the top border of the box. */
  label?: string;
  isRequired?: boolean;
  /** Said under the box, which turns red; a list as one bullet each. */
  error?: string | string[];
  disabled?: boolean;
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
  children,
}: FieldProps & { children: ReactNode }) => {
  const styles = useStyles();
  const [isActive, setActive] = useState(false);
  const isWrong = error.length > 0;
  const state = [isActive && styles.active, isWrong && styles.wrong, disabled && styles.disabled];
  return (
    <View style={[styles.field, rootStyle]}>
      <View
        onFocus={() => setActive(true)}
        onBlur={() => setActive(false)}
        style={[
          styles.box,
          state,
          isActive && styles.ring,
          isActive && isWrong && styles.wrongRing,
          boxStyle,
        ]}
      >
        {children}
      </View>
      {!!label && (
        <Text style={[styles.label, state]}>
          {label}
          {isRequired && <Star />}
        </Text>
      )}
      <FieldError error={error} />
    </View>
  );
};

const useStyles = createUseStyles(() => ({
  field: { width: '100%', marginTop: wp(25) },
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    height: nz(50),
    borderWidth: 1,
    borderRadius: wp(10),
    borderColor: theme.borderCreateLiveColor,
  },
  label: {
    position: 'absolute',
    top: wp(-6),
    left: wp(12),
    paddingHorizontal: wp(4),
    fontFamily: fonts.medium,
    fontSize: nz(10),
    color: theme.grey1,
    backgroundColor: theme.lightGrey1,
    pointerEvents: 'none',
  },
  active: { borderColor: theme.mainColor, color: theme.mainColor },
  ring: { boxShadow: `0 0 0 1px ${theme.mainColor}` },
  wrongRing: { boxShadow: `0 0 0 1px ${theme.red1}` },
  wrong: { borderColor: theme.red1, color: theme.red1 },
  disabled: { backgroundColor: theme.metagroupBorder },
}));
