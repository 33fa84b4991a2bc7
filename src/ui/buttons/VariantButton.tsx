import { StyleSheet } from 'react-native';
import { Button, type ButtonProps } from './Button';
import { theme } from '../theme';

/** A button that is outlined where `Button` is plain. */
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
