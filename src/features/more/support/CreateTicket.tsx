import { useEffect, useState } from 'react';
import type { Id, UploadFile } from '@/model/api';
import type { SelectGroup } from '@/model/options';
import type { TicketAttributes } from '@/model/tickets';
import { sameId } from '@/pure/ids';
import { serverText } from '@/pure/replies';
import { accountText } from '@/pure/texts';
import { trackMixpanelPage } from '@/services/analytics';
import { createTicket, getTicketAttributes } from '@/services/api/support';
import { useLoad, useSubmit } from '@/services/hooks';
import { useAppSelector } from '@/store';
import { alertError } from '@/store/overlays';
import { accountIdSelector } from '@/store/selectors';
import { DropDown } from '@/ui/fields/DropDown';
import { Page } from '@/ui/page/Page';
import { SendBar, TextArea, UploadDocument } from './fields';
import { backToTickets, finishUnseen } from './tickets';

const toGroup = ({ id, label, subject }: TicketAttributes['departement'][number]): SelectGroup => ({
  id,
  label_header: label,
  list_sub_item: [(subject ?? []).map((sub_label, value) => ({ sub_label, value, label_header: label, id }))],
});

const toOption = ({ id, account, type_account, currency }: TicketAttributes['accounts'][number]) => ({
  value: id,
  label: accountText([account, type_account], currency),
});

const CreateTicket = () => {
  const activeAccount = useAppSelector(accountIdSelector);
  const { state, data, reload } = useLoad(getTicketAttributes);
  const [subject, setSubject] = useState<{ id: Id; value: Id; label: string }>();
  const [chosenAccount, setChosenAccount] = useState<Id | null>(null);
  const [message, setMessage] = useState('');
  const [file, setFile] = useState<UploadFile>();
  const defaultAccount = data?.accounts?.findLast(({ account }) => sameId(account, activeAccount));
  const account_id = chosenAccount ?? defaultAccount?.id;
  useEffect(() => void trackMixpanelPage('Other Ticket Create'), []);

  const [send, isSending] = useSubmit(
    () =>
      createTicket({
        ticket_department_id: subject?.id,
        subject: subject?.label,
        message,
        'file_attachment[0]': file,
        account_id,
      }),
    {
      successText: 'Berhasil Membuat Tiket',
      onDone: backToTickets,
      onDoneUnseen: () => finishUnseen('CreateTicket'),
      onError: (failure) => alertError(serverText(failure) || 'Gagal Membuat Tiket'),
    },
  );

  return (
    <Page bar={<SendBar isSending={isSending} onSend={() => void send()} />}>
      <DropDown
        dropdownWithHeader
        isRequired
        label="Subjek"
        placeholder="Pilih Subjek"
        loading={state === 'loading'}
        onRetry={state === 'failed' ? reload : undefined}
        items={data?.departement?.map(toGroup)}
        groupId={subject?.id ?? null}
        value={subject?.value}
        onChangeItem={(option) => setSubject(option.value === null ? undefined : option)}
      />
      {defaultAccount && (
        <DropDown
          isRequired
          label="Akun"
          placeholder="Pilih No. Akun"
          items={data?.accounts.map(toOption)}
          value={account_id}
          onValueChange={setChosenAccount}
        />
      )}
      <TextArea
        isRequired
        label="Tulis Kendala"
        placeholder="Tulis Kendala Anda..."
        value={message}
        onChangeText={setMessage}
      />
      <UploadDocument value={file} onImageChange={setFile} />
    </Page>
  );
};

export default CreateTicket;
