import { Text, View } from 'react-native';
import { Label } from '../Label';
import { nz, wp } from '../sizes';
import { createUseStyles } from '../styles';
import { theme } from '../theme';

/** The red line under a field, or a bullet for each of several. */
export const FieldError = ({ error }: { error?: string | string[] }) => {
  const styles = useStyles();
  if (!error?.length) return null;
  return (
    <View role="alert" style={styles.errors}>
      {[error].flat().map((text) => (
        <Label key={text} line={17} color="red1">
          {Array.isArray(error) && <Text style={styles.bullet}>{'●   '}</Text>}
          {text}
        </Label>
      ))}
    </View>
  );
};

const useStyles = createUseStyles(() => ({
  errors: { marginTop: wp(6) },
  bullet: { fontSize: nz(8), color: theme.rejected },
}));
