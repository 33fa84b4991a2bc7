import { firstError } from '@/pure/replies';
import { validateEmergencyPhoneNumber } from '@/services/api/user';
import { useSubmit } from '@/services/hooks';
import { isInFront, usePage } from '@/services/hooks/front';
import { alertError } from '@/store/overlays';
import { InputText2 } from '@/ui/fields/InputText2';
import { useRefusal } from '@/ui/form/useRefusal';
import { FormFrame, useProfileForm } from './frame';

export const EmergencyContactEdit = () => {
  const page = usePage();
  const form = useProfileForm({
    emergency_name: 'text',
    emergency_phone: 'text',
    emergency_address: 'text',
    emergency_relation: 'text',
    emergency_zip: 'text',
  });
  const phone = String(form.values.emergency_phone);
  const [refusal, refuse] = useRefusal(phone);

  const accept = () => {
    refuse('');
    form.submit();
  };
  const [checkPhone, isChecking] = useSubmit(validateEmergencyPhoneNumber, {
    // Who leaves meanwhile has saved, too.
    onDone: accept,
    onDoneUnseen: accept,
    alwaysReport: true,
    onRefused: (text, reply) => {
      if (firstError(reply)?.is_allowed_register) accept();
      else if (isInFront(page)) refuse(text);
      else alertError(text);
    },
  });
  const save = () =>
    form.isReadOnly('emergency_phone') ? form.submit() : void checkPhone({ phone_number: phone });

  // The return key goes through the check too.
  const text: typeof form.text = (name, label) => ({ ...form.text(name, label), onSubmitEditing: save });
  return (
    <FormFrame isSaving={isChecking || form.isSaving} onSave={save}>
      <InputText2 {...text('emergency_name', 'emergency_name')} />
      <InputText2 {...text('emergency_phone', 'emergency_phone')} keyboardType="phone-pad" error={refusal} />
      <InputText2 {...text('emergency_address', 'emergency_address')} textArea />
      <InputText2 {...text('emergency_relation', 'relation')} />
      <InputText2 {...text('emergency_zip', 'emergency_zip')} />
    </FormFrame>
  );
};
