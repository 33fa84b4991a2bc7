import type { ReactNode } from 'react';
import type { ApiReply } from '@/model/api';
import type { NamedEntry } from '@/model/forms';
import type { ProfileValues } from '@/model/profile';
import {
  getProfileAttributeDisabled,
  getProfileAttributeValue,
  isYes,
  transformArrayIntoSelect,
} from '@/pure/forms';
import { sameId } from '@/pure/ids';
import { useSubmit } from '@/services/hooks';
import { pop } from '@/services/navigation';
import type { SubmitOptions } from '@/services/request/submit';
import { useAppSelector } from '@/store';
import { translate, type TextKey } from '@/texts';
import { Button } from '@/ui/buttons/Button';
import { ButtonRow } from '@/ui/buttons/ButtonRow';
import { VariantButton } from '@/ui/buttons/VariantButton';
import { useForm } from '@/ui/form/useForm';
import { Page } from '@/ui/page/Page';
import { type ProfileUpdate, saveProfile } from '../profileData';

export const useProfile = () => useAppSelector(({ updateProfileReducer }) => updateProfileReducer);

/** How a stored value enters the form: as it is, as 1 or 0, or as the id of an entry of this list. */
type Kind = 'text' | 'yesNo' | NamedEntry[];

const initialValue = (stored: string | number, kind: Kind) => {
  if (kind === 'text') return stored;
  if (kind === 'yesNo') return isYes(stored) ? 1 : 0;
  return stored === '-' ? null : stored;
};

type Save = (values: ProfileValues) => void;

interface ProfileFormOptions extends Pick<SubmitOptions<ApiReply>, 'onRefused'> {
  /** May check or adjust the values before it saves. */
  onSubmit?: (values: ProfileValues, save: Save) => void;
  /** Sends the values; `updateProfile` by default. */
  update?: ProfileUpdate;
}

/** A form over the named attributes of the profile. */
export const useProfileForm = (
  kinds: Record<string, Kind>,
  { onSubmit = (values, save) => save(values), update, onRefused }: ProfileFormOptions = {},
) => {
  const profile = useProfile().profileAttributes ?? { attributes: {} };
  const [send, isSaving] = useSubmit((values: ProfileValues) => saveProfile(values, update), {
    successText: 'Profil Telah Diperbarui',
    onDone: () => pop(),
    onRefused,
  });
  const initial: ProfileValues = Object.fromEntries(
    Object.entries(kinds).map(([name, kind]) => [
      name,
      initialValue(getProfileAttributeValue(name, profile), kind),
    ]),
  );
  const form = useForm({ initial, onSubmit: (values) => onSubmit(values, (checked) => void send(checked)) });
  const isReadOnly = (name: string) => !!getProfileAttributeDisabled(name, profile);

  /** For `InputText2`. */
  const text = (name: string, label: TextKey, filter?: (text: string) => string) => ({
    ...form.text(name, filter),
    label: translate(label),
    disabled: isReadOnly(name),
  });

  /** For `DropDown`. */
  const select = (name: string, label: TextKey) => {
    const list = kinds[name];
    const items = transformArrayIntoSelect(Array.isArray(list) ? list : []);
    const field = form.select(name);
    // A `DropDown` clears a value that isn't in its list, so it gets none. The form still sends the stored
    // value back until another is chosen.
    const value = items.some((item) => sameId(item.value, field.value)) ? field.value : null;
    return { ...field, value, items, label: translate(label), titleBottomSheet: translate(label) };
  };

  return { ...form, initial, isSaving, isReadOnly, text, select };
};

interface FormFrameProps {
  isSaving: boolean;
  onSave: () => void;
  children: ReactNode;
}

export const FormFrame = ({ isSaving, onSave, children }: FormFrameProps) => (
  <Page
    bar={
      <ButtonRow>
        <VariantButton noGradient label={translate('ButtonKembali')} onPress={() => pop()} />
        <Button label={translate('simpan')} isSubmitting={isSaving} onPress={onSave} />
      </ButtonRow>
    }
  >
    {children}
  </Page>
);
