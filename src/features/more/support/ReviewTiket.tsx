import { useState } from 'react';
import { View } from 'react-native';
import { serverText } from '@/pure/replies';
import { submitRatingTiket } from '@/services/api/support';
import { useSubmit } from '@/services/hooks';
import { useParams } from '@/services/navigation';
import { alertError } from '@/store/overlays';
import { Illustration } from '@/ui/illustrations';
import { MessageTitle } from '@/ui/Message';
import { Page } from '@/ui/page/Page';
import { createUseStyles } from '@/ui/styles';
import { SendBar, Stars, TextArea } from './fields';
import { backToTickets } from './tickets';

const ReviewTiket = () => {
  const styles = useStyles();
  const { tiketId = '' } = useParams<'reviewTiket'>();
  const [score, setScore] = useState<number | null>(null);
  const [text, setText] = useState('');
  const [send, isSending] = useSubmit(
    () => submitRatingTiket({ ticket_id: tiketId, rating_score: score, rating_description: text || '-' }),
    {
      onDone: backToTickets,
      unseenText: 'Terima kasih atas penilaian Anda.',
      onError: (failure) => alertError(serverText(failure) || 'Maaf terjadi kesalahan'),
    },
  );
  return (
    <Page
      bar={
        <SendBar
          isSending={isSending}
          onSend={() => void send()}
          leaveLabel="Tutup Laman"
          onLeave={backToTickets}
        />
      }
    >
      <View style={styles.question}>
        <Illustration name="rating" height={130} />
        <MessageTitle size={16}>Bagaimana penilaian Anda terhadap fitur tiket di aplikasi QIVA?</MessageTitle>
        <Stars score={score} onChange={setScore} />
      </View>
      <TextArea
        label="Ulasan"
        placeholder="Bagikan ulasan Anda..."
        height={140}
        value={text}
        onChangeText={setText}
      />
    </Page>
  );
};

const useStyles = createUseStyles(({ wp }) => ({
  question: { alignItems: 'center', gap: wp(10), marginTop: wp(20) },
}));

export default ReviewTiket;
