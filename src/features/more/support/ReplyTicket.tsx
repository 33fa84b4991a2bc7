import { useState } from 'react';
import type { UploadFile } from '@/model/api';
import { replyTicket } from '@/services/api/support';
import { useSubmit } from '@/services/hooks';
import { useParams } from '@/services/navigation';
import { alertError } from '@/store/overlays';
import { Page } from '@/ui/page/Page';
import { SendBar, TextArea, UploadDocument } from './fields';
import { backToTickets, finishUnseen } from './tickets';

const ReplyTicket = () => {
  const { id = '' } = useParams<'ReplyTicket'>();
  const [message, setMessage] = useState('');
  const [file, setFile] = useState<UploadFile>();
  const [send, isSending] = useSubmit(
    () => replyTicket({ ticket_id: id, 'file_attachment[0]': file, message }),
    {
      successText: 'Berhasil Membalas Tiket',
      onDone: backToTickets,
      onDoneUnseen: () => finishUnseen('ReplyTicket'),
      onError: () => alertError('Gagal Membalas Tiket'),
    },
  );
  return (
    <Page bar={<SendBar isSending={isSending} onSend={() => void send()} />}>
      <TextArea
        label="Tulis Pesan"
        placeholder="Tulis Pesan Anda..."
        value={message}
        onChangeText={setMessage}
      />
      <UploadDocument value={file} onImageChange={setFile} />
    </Page>
  );
};

export default ReplyTicket;
