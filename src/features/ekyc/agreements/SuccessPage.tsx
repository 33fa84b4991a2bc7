import { useEffect } from 'react';
import { nationalityMixPanelTrack, trackMixpanelPage } from '@/services/analytics';
import { calledEkycUpgrades } from '@/services/guards';
import { reset, useParams } from '@/services/navigation';
import { mapUserToRedux } from '@/services/session';
import { translate } from '@/texts';
import { Button } from '@/ui/buttons/Button';
import { TextButton } from '@/ui/buttons/TextButton';
import { Html } from '@/ui/html/Html';
import { theme } from '@/ui/theme';
import { useBackPress } from '@/ui/page/useBackPress';
import { ResultView } from '../parts/ResultView';
import { stepFlags } from '../stepRoute';

const leave = () => reset('Dashboard');

/** The end of a simple application. */
export default function SuccessPage() {
  const { dataContent, nationality_type_id, under21Check } = useParams<'successPage'>();
  const { info, content_text } = dataContent?.data ?? {};
  const account = info?.account ?? '';
  useBackPress(true, leave);
  useEffect(() => {
    trackMixpanelPage(
      'Create Live Success',
      nationalityMixPanelTrack('simple', nationality_type_id, under21Check),
    );
    return () => {
      // The steps of an upgrade that began here close together with this page, and still read the flag.
      queueMicrotask(() => {
        stepFlags.qivaEnterSuccessPage = false;
      });
    };
  }, [nationality_type_id, under21Check]);

  const upgrade = () => {
    mapUserToRedux().catch(() => {});
    void calledEkycUpgrades({ account, account_mode: 'live' }, nationality_type_id, under21Check);
  };

  return (
    <ResultView
      picture={info?.is_auto_approve ? 'success' : 'inReview'}
      title={`Pendaftaran akun ${account} ${info?.is_auto_approve ? 'berhasil!' : 'sedang diproses'}`}
    >
      <Html source={content_text ?? ''} styles={{ text: { color: theme.white, textAlign: 'center' } }} />
      <Button label={translate('selesai')} testID="btn_submit" onPress={leave} />
      <TextButton label="Lengkapi Dokumen Sekarang" testID="btn_lengkapi_dokumen" onPress={upgrade} />
    </ResultView>
  );
}
