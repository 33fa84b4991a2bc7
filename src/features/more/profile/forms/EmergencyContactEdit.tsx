import type { ProfileValues } from '@/model/profile';
import { firstError } from '@/pure/replies';
import { phoneOnly } from '@/pure/texts';
import { updateProfile, validateEmergencyPhoneNumber } from '@/services/api/user';
import { settle } from '@/services/request/settle';
import { alertError } from '@/store/overlays';
import { InputText2 } from '@/ui/fields/InputText2';
import { useRefusal } from '@/ui/form/useRefusal';
import { FormFrame, useProfile, useProfileForm } from './frame';

const PHONE = 'emergency_phone';

/** Has the server check the phone number before the update. Its refusal is shown under the field. */
const checkAndUpdate = async (values: ProfileValues) => {
  const check = await settle(() => validateEmergencyPhoneNumber({ phone_number: String(values[PHONE]) }));
  if (check.end === 'signedOut') return undefined;
  if (check.end === 'unknown') throw check.failure;
  if (check.end === 'refused' && !firstError(check.reply)?.is_allowed_register)
    return { status: 0, errors: { attribute: PHONE, message: { id: check.text } } };
  return updateProfile(values);
};

export const EmergencyContactEdit = () => {
  const isPhoneFixed = !!useProfile().profileAttributes?.attributes[PHONE]?.is_readonly;
  const form = useProfileForm(
    {
      emergency_name: 'text',
      emergency_phone: 'text',
      emergency_address: 'text',
      emergency_relation: 'text',
      emergency_zip: 'text',
    },
    {
      update: isPhoneFixed ? updateProfile : checkAndUpdate,
      onRefused: (text, reply) => (firstError(reply)?.attribute === PHONE ? refuse(text) : alertError(text)),
    },
  );
  const [refusal, refuse] = useRefusal(form.values[PHONE]);

  return (
    <FormFrame isSaving={form.isSaving} onSave={form.submit}>
      <InputText2 {...form.text('emergency_name', 'emergency_name')} />
      <InputText2
        {...form.text(PHONE, 'emergency_phone', phoneOnly)}
        keyboardType="phone-pad"
        error={refusal}
      />
      <InputText2 {...form.text('emergency_address', 'emergency_address')} textArea />
      <InputText2 {...form.text('emergency_relation', 'relation')} />
      <InputText2 {...form.text('emergency_zip', 'emergency_zip')} />
    </FormFrame>
  );
};
