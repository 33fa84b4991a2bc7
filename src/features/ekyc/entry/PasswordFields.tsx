import { useRef } from 'react';
import { type TextInput, View } from 'react-native';
import { SecretField } from '@/features/auth/shared/SecretField';
import { Label } from '@/ui/Label';
import { createUseStyles } from '@/ui/styles';
import type { useLivePassword } from './useLivePassword';

interface PasswordFieldsProps {
  entry: ReturnType<typeof useLivePassword>;
  onSubmit: () => void;
}

export const PasswordFields = ({ entry, onSubmit }: PasswordFieldsProps) => {
  const styles = useStyles();
  const confirmation = useRef<TextInput>(null);
  return (
    <>
      <SecretField
        label="Password Akun Live"
        testID="inp_password"
        value={entry.password}
        onChangeText={entry.changePassword}
        onSubmitEditing={() => confirmation.current?.focus()}
        error={entry.isBroken && !entry.isFresh ? entry.rules : undefined}
      />
      {entry.isFresh && (
        <View style={styles.rules}>
          {entry.rules.map((rule) => (
            <Label key={rule} line={17} color="pendingTitle">
              <Label size={8} line={17} color="pendingTitle">
                {'●   '}
              </Label>
              {rule}
            </Label>
          ))}
        </View>
      )}
      <SecretField
        ref={confirmation}
        label="Ketik Ulang Password Akun Live"
        testID="inp_confirm_password"
        value={entry.confirmation}
        onChangeText={entry.setConfirmation}
        onSubmitEditing={onSubmit}
        error={entry.confirmationError}
      />
    </>
  );
};

const useStyles = createUseStyles(({ wp }) => ({ rules: { marginTop: wp(6) } }));
