import { View } from 'react-native';
import { DAY, dayjs } from '@/pure/dates';
import { submitDemoDisclaimer } from '@/services/api/accounts';
import { useSubmit } from '@/services/hooks';
import { navigate } from '@/services/navigation';
import { mapUserToRedux } from '@/services/session';
import { useAppDispatch, useAppSelector } from '@/store';
import { setDemoInvalidPolicy } from '@/store/general';
import { showToast } from '@/store/overlays';
import { Label } from '@/ui/Label';
import { MessageTitle } from '@/ui/Message';
import { Sheet } from '@/ui/sheets/Sheet';
import { createUseStyles } from '@/ui/styles';
import { TextLink } from '@/ui/buttons/TextLink';
import { theme } from '@/ui/theme';
import { VariantButton } from '@/ui/buttons/VariantButton';

const TITLE = 'QIVA Memperbarui Syarat & Ketentuan';

/** Blocks a demo account until the user accepts the new terms or opens them. */
export const DemoPolicyBottomSheet = () => {
  const styles = useStyles();
  const dispatch = useAppDispatch();
  const isShown = useAppSelector(({ generalReducer }) => generalReducer.isDemoPolicyInvalid);
  const close = () => dispatch(setDemoInvalidPolicy(false));
  const [agree, isSubmitting] = useSubmit(submitDemoDisclaimer, {
    onDone: () => {
      mapUserToRedux().catch(() => {});
      showToast('Berhasil menyetujui Syarat dan Ketentuan serta Kebijakan Privasi.');
      close();
    },
  });
  const readTerms = () => {
    navigate('staticPage', { slug: 'terms-condition' });
    close();
  };
  return (
    <Sheet visible={isShown} name={TITLE} lockBackdrop onClose={ignoreBack}>
      <MessageTitle>{TITLE}</MessageTitle>
      <Label center size={14} line={24} color="pendingTitle" style={styles.text}>
        Dengan klik setuju, Anda telah menyetujui Syarat dan Ketentuan serta kebijakan privasi kami yang
        diperbarui. Informasi lebih detail dapat dilihat <TextLink onPress={readTerms}>di sini</TextLink>
      </Label>
      <View style={styles.line} />
      <VariantButton
        noGradient
        label="Setuju"
        isSubmitting={isSubmitting}
        onPress={() => agree({ submit_date: dayjs().format(DAY) })}
      />
    </Sheet>
  );
};

/** The back button neither closes the sheet nor reaches the page below. */
const ignoreBack = () => {};

const useStyles = createUseStyles(({ wp }) => ({
  text: { marginTop: wp(10) },
  line: { height: 1, marginVertical: wp(16), backgroundColor: theme.inactive },
}));
