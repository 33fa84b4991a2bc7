import { useState } from 'react';
import { View } from 'react-native';
import { getTimeDate } from '@/pure/dates';
import { trackScreenView } from '@/services/analytics';
import { useOnFocus } from '@/services/hooks';
import { useParams } from '@/services/navigation';
import { tracks } from '@/services/navigation/tracks';
import { alertError } from '@/store/overlays';
import { Checkbox } from '@/ui/fields/Checkbox';
import { Html } from '@/ui/html/Html';
import { Label } from '@/ui/Label';
import { Page } from '@/ui/page/Page';
import { createUseStyles } from '@/ui/styles';
import { fonts, theme } from '@/ui/theme';
import { StepButtons } from '../parts/StepButtons';
import { openStep } from '../stepRoute';

/** Tells the applicant which documents to prepare. Those under 21 have to agree before they go on. */
export default function ClaSelectDocument() {
  const styles = useStyles();
  const htmlStyles = useHtmlStyles();
  const { accountPreparation, liveAccountData } = useParams<'claSelectDocument'>();
  const [isTicked, setTicked] = useState(false);
  const [today] = useState(() => getTimeDate(new Date()));
  const isFull = liveAccountData?.data?.detail?.info_type_account === 'full_cdd';
  const age = Number.parseInt(String(accountPreparation?.data?.client?.age), 10);
  useOnFocus(() =>
    trackScreenView(isFull ? tracks.documentPreparationStandard : tracks.documentPreparationSimple),
  );

  const goOn = () => {
    if (isTicked || age > 20) openStep('DataPribadi', { typeAccount: isFull ? 'full' : 'simple' });
    else alertError('Sebelum lanjut, Anda perlu menyetujui perjanjian yang tertera.');
  };

  return (
    <Page bar={<StepButtons onPress={goOn} />}>
      <View style={styles.content}>
        <Html source={accountPreparation?.data?.content_html?.id ?? ''} styles={htmlStyles} />
        {age < 21 && (
          <>
            <Checkbox label="Saya Setuju" value={isTicked} onCheckChange={setTicked} />
            <Label>Pernyataan dibuat pada tanggal: {today}</Label>
          </>
        )}
      </View>
    </Page>
  );
}

const useHtmlStyles = createUseStyles(({ nz, wp }) => {
  const grey = { fontFamily: fonts.regular, fontSize: nz(12), lineHeight: nz(25), color: theme.textGrey };
  return {
    '.bold': { fontFamily: fonts.bold },
    '.fontsize16': { fontSize: nz(17) },
    '.colorHardGrey': grey,
    li: { ...grey, marginTop: wp(-5) },
  };
});

const useStyles = createUseStyles(({ wp }) => ({ content: { gap: wp(12), marginTop: wp(20) } }));
