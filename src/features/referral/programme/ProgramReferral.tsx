import { View } from 'react-native';
import { CLIENT_PATH } from '@/config/settings';
import { refusalText } from '@/pure/replies';
import { eligibilityReferral } from '@/services/api/referral';
import { useSubmit } from '@/services/hooks';
import { navigate } from '@/services/navigation';
import { useAppSelector } from '@/store';
import { openAlert } from '@/store/overlays';
import { activeSalesCodeSelector, contactSalesSelector } from '@/store/selectors';
import { translate } from '@/texts';
import { Button } from '@/ui/buttons/Button';
import { PageBar } from '@/ui/page/Page';
import { createUseStyles } from '@/ui/styles';
import { WebPage } from '@/ui/page/WebPage';

/** Presents the programme, and lets eligible clients apply. */
export default function ProgramReferral() {
  const styles = useStyles();
  const salesCode = useAppSelector(activeSalesCodeSelector);
  const sales = useAppSelector(contactSalesSelector);

  const alias = salesCode?.alias || sales?.alias_link || undefined;
  const [checkEligibility, isChecking] = useSubmit(() => eligibilityReferral({ alias }), {
    onDone: () => navigate('RegisterReferral'),
    onRefused: (_text, reply) =>
      openAlert({
        type: 'FAILED_REACTIVE_REFERRAL',
        title: 'Pendaftaran Akun Referral Tidak Dapat Dilanjutkan',
        description: refusalText(reply),
      }),
  });

  return (
    <View style={styles.page}>
      <WebPage address={`${CLIENT_PATH}/referral-banner-4-mobile-view`} title="Program Referral" />
      <PageBar>
        <Button
          label={translate('register_now_referral')}
          isSubmitting={isChecking}
          onPress={() => void checkEligibility()}
        />
      </PageBar>
    </View>
  );
}

const useStyles = createUseStyles(() => ({ page: { flex: 1 } }));
