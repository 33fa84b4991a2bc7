import { View } from 'react-native';
import type { Fields, UploadFile } from '@/model/api';
import type { DocumentItem, Guideline } from '@/model/documents';
import { trackMixpanelPage } from '@/services/analytics';
import { useTimeout } from '@/services/hooks';
import { openCameraScreen } from '@/services/photos';
import { Html } from '@/ui/html/Html';
import type { HtmlStyles } from '@/ui/html/styles';
import { Icon } from '@/ui/Icon';
import { SvgImage } from '@/ui/images/SvgImage';
import { Label } from '@/ui/Label';
import { Page } from '@/ui/page/Page';
import { useSizes } from '@/ui/sizes';
import { createUseStyles } from '@/ui/styles';
import { fonts, theme } from '@/ui/theme';
import { useBackPress } from '@/ui/page/useBackPress';
import { StepButtons } from '../parts/StepButtons';

const PAGE_EVENT_DELAY_MS = 500;

interface PhotoGuidanceProps<Item> {
  item: Item;
  /** Receives the photo, and has to close the camera. */
  handleImgData: (photo: UploadFile, item: Item) => void;
  /** Called by "Kembali" and the back button. The host handles the header's arrow. */
  handleCancel: () => void;
  /** The page name for analytics, and its properties. */
  guidanceTitle?: string;
  nationality?: () => Fields;
  trackOpenCamera?: () => void;
  referral?: boolean;
}

/** How to photograph a document, with good and bad examples. Its host shows it in place of its own page. */
export const PhotoGuidance = <Item extends DocumentItem>({
  item,
  handleImgData,
  handleCancel,
  guidanceTitle,
  nationality,
  trackOpenCamera,
  referral,
}: PhotoGuidanceProps<Item>) => {
  const styles = useStyles();
  const { wp } = useSizes();
  const htmlStyles = useHtmlStyles();
  const guideline = (item.guideline ?? {}) as Guideline;
  useBackPress(true, handleCancel);

  useTimeout(() => guidanceTitle && trackMixpanelPage(guidanceTitle, nationality?.()), PAGE_EVENT_DELAY_MS);

  const openCamera = () => {
    trackOpenCamera?.();
    void openCameraScreen({
      methodType: 'direct-process',
      callback: handleImgData,
      screenType: item.model ?? '',
      item,
      screenName: item.screenName ?? '',
      mixpanelTrack: item.track,
    });
  };

  const examples = (images: Guideline['images_valid'], isGood: boolean) => {
    const all = images ?? [];
    const shown = item.document_code === 'dokumen-penunjang' ? all.slice(0, referral ? 1 : 2).reverse() : all;
    const name = `Contoh foto yang ${isGood ? 'benar' : 'salah'}`;
    return (
      shown.length > 0 && (
        <>
          <View style={styles.verdict}>
            <Icon
              name={isGood ? 'circle-check' : 'circle-x'}
              size={16}
              color={isGood ? theme.greenDemo : theme.red1}
            />
            <Label medium color="dark1">
              {name}
            </Label>
          </View>
          <View style={styles.examples}>
            {shown.map(({ png_2x }, index) => (
              <View key={index} accessible role="img" aria-label={name}>
                <SvgImage
                  fullUri={png_2x}
                  width={wp(150)}
                  height={wp(item.key === 'selfie-ktp' ? 240 : 108)}
                />
              </View>
            ))}
          </View>
        </>
      )
    );
  };

  return (
    <Page
      white
      bar={
        <StepButtons backTestID="btn_back" label="Ambil Foto" onPress={openCamera} onBack={handleCancel} />
      }
    >
      <Label role="heading" bold size={14.5} color="dark1" style={styles.title}>
        {guideline.title}
      </Label>
      {examples(guideline.images_valid, true)}
      {examples(guideline.images_invalid, false)}
      {/* The text's own styles are meant for the web site. */}
      <Html
        source={`<rnagreement>${guideline.content ?? ''}</rnagreement>`}
        styles={htmlStyles}
        ignoredStyles="all"
      />
    </Page>
  );
};

const useStyles = createUseStyles(({ wp }) => ({
  title: { marginVertical: wp(16) },
  verdict: { flexDirection: 'row', alignItems: 'center', gap: wp(6), marginBottom: wp(8) },
  examples: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-between',
    rowGap: wp(12),
    marginBottom: wp(16),
  },
}));

const useHtmlStyles = createUseStyles(({ nz, wp }): HtmlStyles => ({
  text: { fontFamily: fonts.medium },
  h2: { fontFamily: fonts.medium, fontSize: nz(12), marginTop: nz(20) },
  ul: { marginLeft: 0 },
  li: { fontFamily: fonts.regular },
  bullet: { width: nz(3), height: nz(3), marginTop: nz(9), backgroundColor: theme.dark2 },
  '.card-important-npwp': {
    marginTop: wp(10),
    paddingVertical: wp(5),
    paddingHorizontal: wp(10),
    borderRadius: wp(8),
    lineHeight: nz(18),
    backgroundColor: theme.incompleteLight,
  },
  '.card-body-important-npwp': { fontSize: nz(10) },
}));
