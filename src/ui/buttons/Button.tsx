import { LinearGradient } from 'expo-linear-gradient';
import type { ReactNode } from 'react';
import {
  ActivityIndicator,
  View,
  type PressableProps,
  type StyleProp,
  type TextStyle,
  type ViewStyle,
} from 'react-native';
import { useReportSending } from '../form/sending';
import { Label } from '../Label';
import { Pressable } from '../Pressable';
import { createUseStyles } from '../styles';
import { gradients, theme } from '../theme';
import { useLayoutElement } from '../useLayoutElement';

export interface ButtonProps extends Omit<
  PressableProps,
  'children' | 'disabled' | 'onLayout' | 'onPress' | 'style'
> {
  label?: string;
  labelStyle?: StyleProp<TextStyle>;
  /** Limits how far the label grows with the phone's text size, where it has little room. */
  maxFontSizeMultiplier?: number;
  /** Size, margins and position. */
  rootStyle?: StyleProp<ViewStyle>;
  /** Fill, border and inner spacing. */
  style?: StyleProp<ViewStyle>;
  onPress?: () => void;
  /** A spinner replaces the content, and presses are ignored. */
  isSubmitting?: boolean;
  /** The spinner's colour, for light buttons. */
  loadingFontColor?: keyof typeof theme;
  /** Ignores presses without changing its appearance. */
  disabled?: boolean;
  prepend?: () => ReactNode;
  noGradient?: boolean;
  /** Greyed; presses still work. */
  isLoadingButton?: boolean;
  /** Registers the button's position on the screen under `layoutName`, for the tours. */
  getLayout?: boolean;
  layoutName?: string;
}

export const Button = ({
  label = '',
  labelStyle,
  maxFontSizeMultiplier,
  rootStyle,
  style,
  onPress,
  isSubmitting = false,
  loadingFontColor = 'white',
  disabled = false,
  prepend,
  noGradient = false,
  isLoadingButton = false,
  getLayout = false,
  layoutName = '',
  ...touchable
}: ButtonProps) => {
  const styles = useStyles();
  useReportSending(isSubmitting);
  const layoutElement = useLayoutElement(getLayout ? layoutName : undefined);
  const inner = [styles.inner, noGradient && styles.plain, isLoadingButton && styles.greyed, style];
  const content = isSubmitting ? (
    <ActivityIndicator aria-hidden size="small" color={theme[loadingFontColor]} />
  ) : (
    <>
      {prepend?.()}
      {label !== '' && (
        <Label
          bold
          center
          size={13}
          line={17}
          color="white"
          {...(maxFontSizeMultiplier && { maxFontSizeMultiplier })}
          style={[styles.label, labelStyle]}
        >
          {label}
        </Label>
      )}
    </>
  );
  return (
    <Pressable
      accessibilityLabel={label || touchable.testID}
      {...touchable}
      {...layoutElement}
      accessibilityRole="button"
      accessibilityState={{ disabled: disabled || isSubmitting, busy: isSubmitting }}
      disabled={disabled || isSubmitting}
      onPress={() => onPress?.()}
      style={({ pressed }) => [styles.root, pressed && styles.pressed, rootStyle]}
    >
      {noGradient ? (
        <View style={inner}>{content}</View>
      ) : (
        <LinearGradient colors={gradients.green} {...gradients.position.greenButton} style={inner}>
          {content}
        </LinearGradient>
      )}
    </Pressable>
  );
};

const useStyles = createUseStyles(({ nz, wp }) => ({
  root: { width: '100%', height: nz(50) },
  pressed: { opacity: 0.7 },
  inner: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: wp(8),
    paddingHorizontal: wp(4),
    borderRadius: wp(8),
    pointerEvents: 'none',
  },
  label: { flexShrink: 1 },
  plain: { backgroundColor: theme.metagroup },
  greyed: { backgroundColor: theme.noRedeem },
}));
