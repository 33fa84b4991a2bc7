import { useState } from 'react';
import { firstError } from '@/pure/replies';
import { validateEmergencyPhoneNumber } from '@/services/api/user';
import { useSubmit, useTimeout } from '@/services/hooks';
import { InputText2 } from '@/ui/fields/InputText2';
import { FormFrame, useProfileForm } from './frame';

const ERROR_LINGERS_MS = 1000;

export const EmergencyContactEdit = () => {
  const [refusal, setRefusal] = useState<{ phone: string; text: string }>();
  const form = useProfileForm({
    emergency_name: 'text',
    emergency_phone: 'text',
    emergency_address: 'text',
    emergency_relation: 'text',
    emergency_zip: 'text',
  });
  const phone = String(form.values.emergency_phone);

  const accept = () => {
    setRefusal(undefined);
    form.submit();
  };
  const [checkPhone, isChecking] = useSubmit(validateEmergencyPhoneNumber, {
    onDone: accept,
    onRefused: (text, reply) =>
      firstError(reply)?.is_allowed_register ? accept() : setRefusal({ phone, text }),
  });
  const save = () =>
    form.isReadOnly('emergency_phone') ? form.submit() : void checkPhone({ phone_number: phone });

  useTimeout(
    () => setRefusal(undefined),
    refusal && refusal.phone !== phone ? ERROR_LINGERS_MS : null,
    phone,
  );

  // The return key goes through the check too.
  const text: typeof form.text = (name, label) => ({ ...form.text(name, label), onSubmitEditing: save });
  return (
    <FormFrame isSaving={isChecking || form.isSaving} onSave={save}>
      <InputText2 {...text('emergency_name', 'emergency_name')} />
      <InputText2
        {...text('emergency_phone', 'emergency_phone')}
        keyboardType="phone-pad"
        error={refusal?.text}
      />
      <InputText2 {...text('emergency_address', 'emergency_address')} textArea />
      <InputText2 {...text('emergency_relation', 'relation')} />
      <InputText2 {...text('emergency_zip', 'emergency_zip')} />
    </FormFrame>
  );
};
