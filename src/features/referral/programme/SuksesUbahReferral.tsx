import { View } from 'react-native';
import { navigate, useParams } from '@/services/navigation';
import { Button } from '@/ui/buttons/Button';
import { Illustration } from '@/ui/illustrations';
import { MessageText, MessageTitle } from '@/ui/Message';
import { Page } from '@/ui/page/Page';
import { NothingChosen } from '@/ui/states/NothingChosen';
import { createUseStyles } from '@/ui/styles';

/** Confirms the change of the bank account that receives the referral bonus. */
export default function SuksesUbahReferral() {
  const styles = useStyles();
  const { pageName, isApprove } = useParams<'SuksesUbahReferral'>();
  // A link can name this page, though nothing was changed.
  if (!pageName) return <NothingChosen />;
  return (
    <Page white>
      <View style={styles.content}>
        <Illustration name="success" width={171} height={180} />
        <MessageTitle size={15}>
          {'Perubahan Rekening Penerima \n Bonus Referral Telah Didaftarkan'}
        </MessageTitle>
        {!isApprove && (
          <MessageText>Kami akan melakukan verifikasi rekening bank Anda terlebih dahulu.</MessageText>
        )}
        <Button label="Selesai" onPress={() => navigate(pageName)} />
      </View>
    </Page>
  );
}

const useStyles = createUseStyles(({ wp }) => ({
  content: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: wp(16) },
}));
