import { StyleSheet } from 'react-native';
import { Button, type ButtonProps } from './Button';
import { theme } from '../theme';

/** A `Button` that `noGradient` turns into an outlined one instead of a grey one. */
export const VariantButton = ({ style, labelStyle, ...props }: ButtonProps) => (
  <Button
    loadingFontColor={props.noGradient ? 'mainColor' : 'white'}
    {...props}
    style={[props.noGradient && styles.outline, style]}
    labelStyle={[props.noGradient && styles.label, labelStyle]}
  />
);

const styles = StyleSheet.create({
  outline: { backgroundColor: 'transparent', borderWidth: 1, borderColor: theme.mainColor },
  label: { color: theme.mainColor },
});
