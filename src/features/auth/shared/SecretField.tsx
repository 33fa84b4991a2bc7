import { InputText2, type InputText2Props } from '@/ui/fields/InputText2';

/** A password in a form, hidden until the eye is pressed. A new one, unless told otherwise. */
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
