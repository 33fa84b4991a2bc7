import { Text, View } from 'react-native';
import { useLiveText } from '@/platform/announce';
import { Label } from '../Label';
import { createUseStyles } from '../styles';
import { theme } from '../theme';

interface FieldErrorProps {
  error?: string | string[];
  isDark?: boolean;
}

/** The red error text under a field. A list of errors is shown as bullets. */
export const FieldError = ({ error, isDark }: FieldErrorProps) => {
  const styles = useStyles();
  const texts = [error ?? []].flat().filter(Boolean);
  useLiveText(texts.join('. '));
  if (!texts.length) return null;
  return (
    <View role="alert" style={styles.errors}>
      {texts.map((text) => (
        <Label key={text} line={17} color="red1" style={isDark && styles.onDark}>
          {Array.isArray(error) && <Text style={styles.bullet}>{'●   '}</Text>}
          {text}
        </Label>
      ))}
    </View>
  );
};

const useStyles = createUseStyles(({ nz, wp }) => ({
  errors: { marginTop: wp(6) },
  onDark: { color: '#F0718D' },
  bullet: { fontSize: nz(8), color: theme.rejected },
}));
