import { View } from 'react-native';
import { InputText2, type InputText2Props } from '@/ui/fields/InputText2';
import { Label } from '@/ui/Label';
import { createUseStyles } from '@/ui/styles';
import { theme } from '@/ui/theme';

/** The text field of the dark pages: a white box with its label above it. */
export const InputText1 = ({ label, ...input }: InputText2Props) => {
  const styles = useStyles();
  return (
    <View style={styles.field}>
      <Label aria-hidden medium color="tabTextColor">
        {label}
      </Label>
      <InputText2
        aria-label={label}
        rootStyle={styles.root}
        boxStyle={styles.box}
        textStyle={styles.text}
        {...input}
      />
    </View>
  );
};

export const PasswordField = (props: InputText2Props) => (
  <InputText1 secureTextEntry showPassword autoCapitalize="none" autoComplete="current-password" {...props} />
);

const useStyles = createUseStyles(({ nz, wp }) => ({
  field: { marginBottom: wp(18) },
  root: { marginTop: wp(6) },
  box: { backgroundColor: theme.white, borderColor: theme.white },
  text: { fontSize: nz(13) },
}));
