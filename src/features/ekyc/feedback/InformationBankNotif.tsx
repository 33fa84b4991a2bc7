import type { Fields } from '@/model/api';
import { eKycGetNotifStore } from '@/services/api/documents';
import { eKycGetBankAttributes } from '@/services/api/registration';
import { useLoad, useSubmit } from '@/services/hooks';
import { reset, useParams } from '@/services/navigation';
import { useForm } from '@/ui/form/useForm';
import { Page } from '@/ui/page/Page';
import { BaseLoader } from '@/ui/states/BaseLoader';
import { LoadFailed } from '@/ui/states/LoadFailed';
import { isCheckedIn } from '../form/fields';
import { loadStep, PER_CLIENT } from '../form/loadStep';
import { checkAttributes } from '../form/schema';
import { StepFields } from '../form/StepFields';
import { StepButtons } from '../parts/StepButtons';
import { BankNotice, useBankFields } from '../steps/bankFields';
import { feedbackIds } from './feedbackIds';

const SENT = {
  title: 'Informasi Rekening Bank Anda Berhasil Terkirim',
  desc: 'Rekening bank terbaru Anda akan diverifikasi maksimal 1 hari kerja. Setelah itu kami akan mengirim email untuk menginformasikan status pembukaan Akun Live Anda.',
  labelButton: 'Selesai',
};

/** Another bank account in place of one that the back office couldn't accept. Names are taken as typed. */
export default function InformationBankNotif() {
  const { notifData, attributesData } = useParams<'informationBankNotif'>();
  const fields = useBankFields().fields.map((field) => ({
    ...field,
    filter: undefined,
    renderBelow: undefined,
    isMarked: field.name !== 'bank_phone_number',
  }));
  const { data, state, reload } = useLoad(
    () => loadStep(eKycGetBankAttributes, fields),
    undefined,
    PER_CLIENT,
  );
  const attributes = (data?.attributes ?? []).map((attribute) => ({ ...attribute, is_readonly: false }));

  const [send, isSubmitting] = useSubmit(
    (values: Fields) =>
      eKycGetNotifStore({ ...values, ...feedbackIds(notifData) }, { id: attributesData?.id ?? '' }),
    {
      // The user mustn't get back to the notification, which would ask for the data again.
      flow: ['NotificationDetail', 'informationBankNotif'],
      unseenText: SENT.title,
      onDone: () => reset('SuksesReupload', SENT),
    },
  );
  const form = useForm<Fields>({
    initial: Object.fromEntries(fields.map(({ name }) => [name, null])),
    check: (values) => checkAttributes(attributes, values, isCheckedIn(fields, values)),
    onSubmit: (values) => void send(values),
  });

  if (!data) return state === 'loading' ? <BaseLoader /> : <LoadFailed onRetry={reload} />;
  return (
    <Page
      bar={
        <StepButtons backTestID="btn_back" label="Kirim" isSubmitting={isSubmitting} onPress={form.submit} />
      }
    >
      <BankNotice />
      <StepFields fields={fields} form={form} data={{ ...data, attributes }} />
    </Page>
  );
}
