import { InputText2, type InputText2Props } from '@/ui/fields/InputText2';

/** A password field with a show/hide toggle. It is marked as a new password by default. */
export const SecretField = (props: InputText2Props) => (
  <InputText2
    isRequired
    secureTextEntry
    showPassword
    autoCapitalize="none"
    autoComplete="new-password"
    placeholder={props.label}
    {...props}
  />
);
