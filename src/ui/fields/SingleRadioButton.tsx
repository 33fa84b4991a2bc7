import { View, type StyleProp, type ViewStyle } from 'react-native';
import { useDidUpdateEffect } from '@/services/hooks';
import { FieldError } from './FieldError';
import { RadioCircle } from './RadioCircle';
import type { ToggleProps } from './Toggle';

interface SingleRadioButtonProps extends ToggleProps {
  value?: boolean;
  /** Called after every change of `value`. */
  onValueChange?: (value: boolean | undefined) => void;
  error?: string;
  rootStyle?: StyleProp<ViewStyle>;
}

/** A bare circle, beside a text that the screen draws. */
export const SingleRadioButton = ({
  value,
  onValueChange,
  error,
  rootStyle,
  ...touchable
}: SingleRadioButtonProps) => {
  useDidUpdateEffect(() => onValueChange?.(value), [value]);
  return (
    <View style={rootStyle}>
      <RadioCircle testID="Radio_Button" {...touchable} isChosen={!!value} />
      <FieldError error={error} />
    </View>
  );
};
