import { type ReactNode, useEffect, useState } from 'react';
import { View } from 'react-native';
import { sameId } from '@/pure/ids';
import { loadSiteProfile } from '@/services/session';
import { useAppSelector } from '@/store';
import { openChangeEmailPhoneModal, showToast } from '@/store/overlays';
import { userSelector } from '@/store/selectors';
import { translate } from '@/texts';
import { VariantButton } from '@/ui/buttons/VariantButton';
import { Datepicker } from '@/ui/fields/Datepicker';
import { DropDown } from '@/ui/fields/DropDown';
import { InputText2 } from '@/ui/fields/InputText2';
import { createUseStyles } from '@/ui/styles';
import { OTHER_HOME } from '../cards';
import { FormFrame, useProfile, useProfileForm } from './frame';

const MARRIED = 1;
const PARTNER_MISSING = 'Nama Istri/Suami harus diisi.';

export const ProfileEdit = () => {
  const { genderSelects, identitySelects, homeTypeSelects, maritalSelects } = useProfile();
  const isPerson = useAppSelector(({ authorizationReducer }) => authorizationReducer.clientDetail.is_person);
  const isUnknown = isPerson === undefined;
  useEffect(() => void (isUnknown && loadSiteProfile()), [isUnknown]);
  const hasLiveAccount = useAppSelector((state) => !!userSelector(state).live_accounts?.length);
  const [lacksPartner, setLacksPartner] = useState(false);
  const [today] = useState(() => new Date().toISOString().slice(0, 10));

  const form = useProfileForm(
    {
      personal_full_name: 'text',
      email: 'text',
      personal_gender: genderSelects,
      personal_place_of_birth: 'text',
      personal_date_of_birth: 'text',
      personal_identity_type: identitySelects,
      personal_identity_no: 'text',
      personal_npwp_no: 'text',
      personal_domisili: 'text',
      zip_code_domisili: 'text',
      personal_phone: 'text',
      personal_fax: 'text',
      personal_mobile: 'text',
      personal_home_type: homeTypeSelects,
      personal_home_desc: 'text',
      personal_mother_name: 'text',
      personal_marital_type: maritalSelects,
      personal_relation_name: 'text',
    },
    {
      onSubmit: (entered, save) => {
        if (!sameId(entered.personal_marital_type, MARRIED))
          return save({ ...entered, personal_relation_name: '' });
        // "-" is what the field starts with when no name is stored.
        if (!['', '-'].includes(String(entered.personal_relation_name).trim())) return save(entered);
        setLacksPartner(true);
        // The field is at the end of a long page, so its error may be out of view.
        showToast(PARTNER_MISSING, 'error');
      },
    },
  );
  const { values, text, select } = form;
  const [hasMotherName] = useState(form.initial.personal_mother_name !== '-');

  return (
    <FormFrame isSaving={form.isSaving} onSave={form.submit}>
      <InputText2 {...text('personal_full_name', 'NamaLengkap')} disabled />
      <Changeable flow="email" testID="btn_change_email" hasButton={!!isPerson}>
        <InputText2 {...text('email', 'email')} keyboardType="email-address" disabled />
      </Changeable>
      <DropDown {...select('personal_gender', 'sex')} />
      <InputText2 {...text('personal_place_of_birth', 'birthPlace')} />
      <Datepicker
        {...form.date('personal_date_of_birth')}
        label={translate('birthDate')}
        date={values.personal_date_of_birth === '-' ? today : String(values.personal_date_of_birth)}
      />
      <DropDown {...select('personal_identity_type', 'identityType')} disabled />
      <InputText2 {...text('personal_identity_no', 'nomor_identitas')} disabled />
      <InputText2 label="NPWP" value={values.personal_npwp_no} disabled />
      <InputText2 {...text('personal_domisili', 'address')} textArea />
      <InputText2 {...text('zip_code_domisili', 'KodePosKantor')} keyboardType="numeric" />
      <InputText2 {...text('personal_phone', 'NoTelepon')} keyboardType="phone-pad" />
      <InputText2 {...text('personal_fax', 'no_fax')} keyboardType="phone-pad" />
      <Changeable flow="phone" testID="btn_change_phone_number" hasButton={!!isPerson}>
        <InputText2
          {...text('personal_mobile', 'NomorHp')}
          keyboardType="phone-pad"
          // Locked unless the client is known not to be a person: persons change it through one-time codes.
          disabled={isPerson !== false}
        />
      </Changeable>
      <DropDown {...select('personal_home_type', 'StatusKepemilikanRumah')} />
      {sameId(values.personal_home_type, OTHER_HOME) && (
        <InputText2
          {...text('personal_home_desc', 'home_type_desc')}
          disabled={form.isReadOnly('personal_home_type')}
        />
      )}
      {hasLiveAccount && hasMotherName && <InputText2 {...text('personal_mother_name', 'IbuKandung')} />}
      <DropDown
        {...select('personal_marital_type', 'marital_status')}
        onChangeItem={() => {
          form.set({ personal_relation_name: '' });
          setLacksPartner(false);
        }}
      />
      {sameId(values.personal_marital_type, MARRIED) && (
        <InputText2
          {...text('personal_relation_name', 'partner_name')}
          isRequired
          error={lacksPartner ? PARTNER_MISSING : undefined}
          onChangeText={(name) => {
            form.set({ personal_relation_name: name });
            setLacksPartner(name === '');
          }}
        />
      )}
    </FormFrame>
  );
};

interface ChangeableProps {
  flow: 'email' | 'phone';
  testID: string;
  hasButton: boolean;
  children: ReactNode;
}

/** A field with the button that starts its change by one-time codes. */
const Changeable = ({ flow, testID, hasButton, children }: ChangeableProps) => {
  const styles = useStyles();
  return (
    <View style={styles.row}>
      <View style={styles.field}>{children}</View>
      {hasButton && (
        <VariantButton
          noGradient
          label="Ubah"
          accessibilityLabel={flow === 'email' ? 'Ubah Email' : 'Ubah Nomor Handphone'}
          testID={testID}
          rootStyle={styles.button}
          onPress={() => openChangeEmailPhoneModal({ flow, step: 'firstInputPassword' })}
        />
      )}
    </View>
  );
};

const useStyles = createUseStyles(({ wp }) => ({
  row: { flexDirection: 'row', alignItems: 'flex-end', gap: wp(6) },
  field: { flex: 1 },
  button: { width: wp(64) },
}));
