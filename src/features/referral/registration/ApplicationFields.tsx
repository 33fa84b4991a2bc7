import { RegionFields, withoutRegions } from '@/features/ekyc/shared/RegionFields';
import type { Fields } from '@/model/api';
import type { SelectOption } from '@/model/options';
import { branchOnly, digitsOnly, lettersOnly, phoneOnly } from '@/pure/texts';
import { translate } from '@/texts';
import { Datepicker } from '@/ui/fields/Datepicker';
import { DropDown } from '@/ui/fields/DropDown';
import { InputText2 } from '@/ui/fields/InputText2';
import type { useForm } from '@/ui/form/useForm';
import { Label } from '@/ui/Label';
import { createUseStyles } from '@/ui/styles';
import {
  type Attributes,
  commissionChange,
  hasKtp,
  hasNewAccount,
  livesInIndonesia,
  REGION_FIELDS,
} from './applicationForm';
import { choosePhoto, DocumentsHeading, DocumentTile } from './DocumentTile';

interface ApplicationFieldsProps {
  form: ReturnType<typeof useForm<Fields>>;
  attributes: Attributes;
  countries: SelectOption[];
  commissionAccounts: SelectOption[];
  /** The server's refusal of the mobile number. */
  phoneError: string;
  onPhoneChange: () => void;
  onNpwpPress: () => void;
  onAliasChange: () => void;
  suggestAlias: () => Promise<void>;
}

const ZIP = 'domisili_zip_code';
const REGION_PLACEHOLDERS: Record<string, string> = {
  domisili_province_id: 'Pilih Provinsi',
  domisili_kabupaten_id: 'Pilih Kabupaten',
  domisili_kecamatan_id: 'Pilih Kecamatan',
  domisili_kelurahan_id: 'Pilih Kelurahan',
};
const NUMBER_PAD = { keyboardType: 'number-pad' } as const;

export const ApplicationFields = ({
  form,
  attributes,
  countries,
  commissionAccounts,
  phoneError,
  onPhoneChange,
  onNpwpPress,
  onAliasChange,
  suggestAlias,
}: ApplicationFieldsProps) => {
  const styles = useStyles();
  const { values } = form;

  const marks = (name: string, label: string) => ({
    label,
    isRequired: !!attributes[name]?.required,
    // The domicile can always be changed.
    disabled: !!attributes[name]?.read_only && !name.startsWith('domisili'),
  });
  const text = (name: string, label: string, filter?: (typed: string) => string) => ({
    ...form.text(name, filter),
    ...marks(name, label),
    placeholder: `${label}...`,
    // Errors show from the first "Lanjut" on.
    onBlur: undefined,
  });
  const select = (name: string, label: string, value = 'rule_value', title = 'rule_description') => ({
    ...form.select(name),
    ...marks(name, label),
    titleBottomSheet: label,
    customTestID: `inp_${name}`,
    items: attributes[name]?.list?.map(
      (entry) => ({ value: entry[value], label: entry[title] }) as SelectOption,
    ),
  });

  return (
    <>
      <InputText2 {...text('first_name', translate('first_name'))} isRequired />
      <DropDown {...select('gender_id', translate('sex'))} placeholder="Pilih Jenis Kelamin" />
      <InputText2 {...text('place_of_birth', translate('birthplace_referral'))} />
      <Datepicker
        {...form.date('date_of_birth')}
        {...marks('date_of_birth', translate('birthDate'))}
        isRequired
      />
      <InputText2
        {...text('email', translate('email'))}
        placeholder="Alamat Email..."
        keyboardType="email-address"
        autoCapitalize="none"
      />
      <InputText2
        {...text('mobile_phone', translate('NomorHp_referral'))}
        {...NUMBER_PAD}
        placeholder="Nomor Handphone..."
        error={phoneError || form.errorOf('mobile_phone')}
        onChangeText={(phone) => {
          form.set({ mobile_phone: phoneOnly(phone) });
          onPhoneChange();
        }}
      />

      <DropDown
        {...select('domisili_country_id', translate('Negara'))}
        items={countries}
        placeholder="Pilih Negara"
        onChangeItem={() => form.set(withoutRegions(REGION_FIELDS, ZIP))}
      />
      {livesInIndonesia(values) && (
        <RegionFields<string>
          form={form}
          names={REGION_FIELDS}
          zipName={ZIP}
          suffix=" Domisili"
          propsOf={(name) => ({
            isRequired: !!attributes[name]?.required,
            placeholder: REGION_PLACEHOLDERS[name],
          })}
        />
      )}
      <InputText2 {...text(ZIP, translate(ZIP))} {...NUMBER_PAD} />
      <InputText2
        {...text('domisili_address', translate('AlamatDomisili'), (typed) => typed.replace(/\n/g, ' '))}
        placeholder={translate('AlamatDomisiliPlaceholder')}
        textArea
      />

      <DropDown {...select('nationality_type_id', 'Kewarganegaraan')} />
      <InputText2
        {...text('identity_no', hasKtp(values) ? 'No. Identitas KTP' : 'No. Identitas Paspor')}
        {...(hasKtp(values) && NUMBER_PAD)}
      />

      <DropDown
        {...select('client_profile_bank_account_list', translate('RekeningKomisi'))}
        isRequired
        items={commissionAccounts}
        onValueChange={(account) => form.set(commissionChange(attributes, account))}
      />
      {hasNewAccount(values) && (
        <>
          <DropDown
            {...select('bank_account_type_id', translate('bankAccountType'))}
            placeholder="Pilih Tipe Rekening"
          />
          <DropDown {...select('bank_id', translate('bank'), 'id', 'bank_name')} placeholder="Pilih Bank" />
          <InputText2
            {...text('bank_account_no', translate('bankAccountNumber'), digitsOnly)}
            {...NUMBER_PAD}
          />
          <InputText2
            {...text('bank_account_name', translate('bankAccountName'), lettersOnly)}
            placeholder="Nama Pemilik Rekening"
          />
          <InputText2
            {...text('bank_branch', translate('branch'), branchOnly)}
            placeholder={translate('bank_branch')}
          />
          <InputText2 {...text('bank_phone_number', 'No. Telepon Bank')} {...NUMBER_PAD} />
        </>
      )}
      <InputText2
        {...text('npwp_no', translate('NoNpwp'))}
        {...NUMBER_PAD}
        isRequired
        placeholder={translate('NoNpwpPlaceholder')}
      />

      <DocumentsHeading />
      <DocumentTile
        document={hasKtp(values) ? 'ktp' : 'passport'}
        hasPhoto={!!values.file_upload_identity}
        onPress={() => choosePhoto((file_upload_identity) => form.set({ file_upload_identity }))}
      />
      <DocumentTile document="npwp" hasPhoto={!!values.file_upload_npwp} onPress={onNpwpPress} />
      <Label size={11} line={17} color="red1" style={styles.note}>
        Catatan: Apabila Anda tidak mencantumkan nomor dan foto NPWP, maka bonus referral Anda akan dipotong
        tambahan pajak sebesar 20% sesuai aturan yang berlaku.
      </Label>

      <InputText2
        {...text('alias_link', 'Username & URL Referral')}
        placeholder="Username & URL Referral"
        autoCapitalize="none"
        generate
        generateLink={suggestAlias}
        onChangeText={(alias_link) => {
          onAliasChange();
          form.set({ alias_link });
        }}
      />
    </>
  );
};

const useStyles = createUseStyles(({ wp }) => ({ note: { marginTop: wp(16) } }));
