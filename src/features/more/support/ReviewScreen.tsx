import { useState } from 'react';
import { StatusBar, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { requestStoreReview } from '@/platform/linking/storeReview';
import { makeid } from '@/pure/ids';
import { submitReview } from '@/services/api/support';
import { useSubmit } from '@/services/hooks';
import { navigate } from '@/services/navigation';
import { useAppSelector } from '@/store';
import { activeAccountSelector, userSelector } from '@/store/selectors';
import { Button } from '@/ui/buttons/Button';
import { IconButton } from '@/ui/buttons/IconButton';
import { Message } from '@/ui/Message';
import { Page } from '@/ui/page/Page';
import { useSizes } from '@/ui/sizes';
import { createUseStyles } from '@/ui/styles';
import { useBackPress } from '@/ui/page/useBackPress';
import { Stars, TextArea } from './fields';

/** From this score on, the user is sent to the app store. */
const SATISFIED = 4;

const showHistory = () => navigate('Order', { activeTab: 2, refreshId: makeid(12) });

/** Asks for a rating of the app after a profitable close. */
const ReviewScreen = () => {
  const styles = useStyles();
  const { wp } = useSizes();
  const { top } = useSafeAreaInsets();
  const live_id = useAppSelector((state) => activeAccountSelector(state).live_id);
  const created_by_client_id = useAppSelector((state) => userSelector(state).personal_info?.user_id);
  const [score, setScore] = useState(0);
  const [text, setText] = useState('');
  const [isSent, setSent] = useState(false);
  const [send, isSending] = useSubmit(
    () => submitReview({ rating_score: score, message: text || '-', live_id, created_by_client_id }),
    { onDone: () => setSent(true), unseenText: 'Terima kasih atas penilaian Anda.' },
  );
  useBackPress(true, showHistory);

  const starHandler = (star: number) => {
    setScore(star);
    if (star < SATISFIED) return;
    requestStoreReview().catch(() => {});
    showHistory();
  };

  return (
    <Page white>
      <StatusBar barStyle="dark-content" />
      <IconButton
        icon="x"
        name="Tutup"
        size={24}
        onPress={showHistory}
        style={[styles.close, { marginTop: top + wp(16) }]}
      />
      <View style={styles.content}>
        {isSent ? (
          <Message
            picture={{ name: 'success' }}
            title="Terima kasih atas tanggapan Anda"
            text="Masukan Anda sangat membantu membuat pengalaman trading bersama QIVA menjadi lebih baik."
          >
            <Button label="SELESAI" onPress={showHistory} />
          </Message>
        ) : (
          <Message
            picture={{ name: 'rating', height: 140 }}
            title="Bagaimana pengalaman trading Anda menggunakan aplikasi QIVA?"
          >
            <Stars score={score} onChange={starHandler} />
            {score > 0 && score < SATISFIED && (
              <>
                <TextArea
                  placeholder="Bagaimana kami bisa membuat pengalaman trading Anda menjadi lebih baik?"
                  height={110}
                  rootStyle={styles.field}
                  value={text}
                  onChangeText={setText}
                />
                <Button label="KIRIM" isSubmitting={isSending} onPress={() => void send()} />
              </>
            )}
          </Message>
        )}
      </View>
    </Page>
  );
};

const useStyles = createUseStyles(({ wp }) => ({
  close: { alignSelf: 'flex-end' },
  content: { flexGrow: 1, justifyContent: 'center' },
  field: { marginTop: wp(6) },
}));

export default ReviewScreen;
