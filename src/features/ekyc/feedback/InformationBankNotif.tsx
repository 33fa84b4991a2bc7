import type { Fields } from '@/model/api';
import { formAttributeFinder } from '@/pure/forms';
import { eKycGetNotifStore } from '@/services/api/documents';
import { eKycGetBankAttributes } from '@/services/api/registration';
import { useLoad, useSubmit } from '@/services/hooks';
import { reset, useParams } from '@/services/navigation';
import {
  retrieveBankAttributes,
  retrieveBankTypeAttributes,
  retrieveCurrencyList,
  useOptions,
} from '@/services/options';
import { DropDown } from '@/ui/fields/DropDown';
import { InputText2 } from '@/ui/fields/InputText2';
import { type FormErrors, useForm } from '@/ui/form/useForm';
import { Page } from '@/ui/Page';
import { BaseLoader } from '@/ui/states/BaseLoader';
import { LoadFailed } from '@/ui/states/LoadFailed';
import { StepButtons } from '../parts/StepButtons';
import { feedbackIds } from './feedbackIds';
import { BankReminder } from '../parts/BankReminder';

const EMPTY: Fields = {
  bank_id: null,
  bank_account_type_id: null,
  bank_currency_id: null,
  bank_account_no: '',
  bank_account_name: '',
  bank_branch: '',
  bank_phone_number: '',
};

const SENT = {
  title: 'Informasi Rekening Bank Anda Berhasil Terkirim',
  desc: 'Rekening bank terbaru Anda akan diverifikasi maksimal 1 hari kerja. Setelah itu kami akan mengirim email untuk menginformasikan status pembukaan Akun Live Anda.',
  labelButton: 'Selesai',
};

const digits = (typed: string) => typed.replace(/\D/g, '');

/** Another bank account in place of one that the back office couldn't accept. */
export default function InformationBankNotif() {
  const { notifData, attributesData } = useParams<'informationBankNotif'>();
  const { data, state, reload } = useLoad(eKycGetBankAttributes, undefined, { perAccount: false });
  const banks = useOptions(retrieveBankAttributes);
  const accountTypes = useOptions(retrieveBankTypeAttributes);
  const currencies = useOptions(retrieveCurrencyList);

  const [send, isSubmitting] = useSubmit(
    (values: Fields) =>
      eKycGetNotifStore({ ...values, ...feedbackIds(notifData) }, { id: attributesData?.id ?? '' }),
    { alwaysReport: true, onDone: () => reset('SuksesReupload', SENT) },
  );
  const form = useForm({
    initial: EMPTY,
    check: (values): FormErrors<Fields> =>
      Object.fromEntries(
        Object.keys(EMPTY)
          .filter((name) => formAttributeFinder(data?.attributes, name).is_required && !values[name])
          .map((name) => [name, `${name}_required` as const]),
      ),
    onSubmit: (values) => void send(values),
  });

  if (!data?.attributes) return state === 'loading' ? <BaseLoader /> : <LoadFailed onRetry={reload} />;
  return (
    <Page
      bar={
        <StepButtons backTestID="btn_back" label="Kirim" isSubmitting={isSubmitting} onPress={form.submit} />
      }
    >
      <BankReminder />
      <DropDown
        {...banks}
        {...form.select('bank_id')}
        label="Nama Bank"
        placeholder="Pilih Nama Bank"
        customTestID="inp_select_nama_bank"
        isRequired
      />
      <DropDown
        {...accountTypes}
        {...form.select('bank_account_type_id')}
        label="Jenis Rekening"
        placeholder="Pilih Jenis Rekening"
        customTestID="inp_select_jenis_rekening"
        isRequired
      />
      <DropDown
        {...currencies}
        {...form.select('bank_currency_id')}
        label="Kurs Rekening Bank"
        placeholder="Pilih Kurs Rekening Bank"
        customTestID="inp_select_kurs"
        isRequired
      />
      <InputText2
        {...form.text('bank_account_no', digits)}
        label="No. Rekening"
        placeholder="Nomor Rekening..."
        testID="inp_no_rekening"
        keyboardType="number-pad"
        isRequired
      />
      <InputText2
        {...form.text('bank_account_name')}
        label="Nama Pemilik Rekening"
        placeholder="Nama Pemilik Rekening..."
        testID="inp_nama_pemilik_rekening"
        isRequired
      />
      <InputText2
        {...form.text('bank_branch')}
        label="Nama Cabang"
        placeholder="Nama Cabang..."
        testID="inp_nama_cabang"
        isRequired
      />
      <InputText2
        {...form.text('bank_phone_number', digits)}
        label="No. Telepon Bank"
        placeholder="No. Telepon Bank..."
        testID="inp_no_telp_bank"
        keyboardType="number-pad"
      />
    </Page>
  );
}
