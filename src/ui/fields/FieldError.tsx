import { Text, View } from 'react-native';
import { nz, wp } from '../sizes';
import { createUseStyles } from '../styles';
import { fonts, theme } from '../theme';

/** The red line under a field, or a bullet for each of several. */
export const FieldError = ({ error }: { error?: string | string[] }) => {
  const styles = useStyles();
  if (!error?.length) return null;
  return (
    <View role="alert" style={styles.errors}>
      {[error].flat().map((text) => (
        <Text key={text} style={styles.text}>
          {Array.isArray(error) && <Text style={styles.bullet}>{'●   '}</Text>}
          {text}
        </Text>
      ))}
    </View>
  );
};

const useStyles = createUseStyles(() => ({
  errors: { marginTop: wp(6) },
  text: { fontFamily: fonts.regular, fontSize: nz(12), lineHeight: nz(17), color: theme.red1 },
  bullet: { fontSize: nz(8), color: theme.rejected },
}));
