import { View } from 'react-native';
import { getUploadedDocument } from '@/services/api/accounts';
import { useLoad } from '@/services/hooks';
import { useParams } from '@/services/navigation';
import { openOutside } from '@/services/outside';
import { translate } from '@/texts';
import { Icon } from '@/ui/Icon';
import { SvgImage } from '@/ui/images/SvgImage';
import { Label } from '@/ui/Label';
import { Page } from '@/ui/page/Page';
import { Pressable } from '@/ui/Pressable';
import { BaseLoader } from '@/ui/states/BaseLoader';
import { LoadFailed } from '@/ui/states/LoadFailed';
import { NoResultContent } from '@/ui/states/NoResultContent';
import { createUseStyles, markInside } from '@/ui/styles';
import { theme } from '@/ui/theme';

const PHOTOS = ['Dokumen Lain', 'Foto Terkini', 'KTP/Passport', 'Kartu Keluarga', 'KTP Orang Tua / Wali'];

/** The documents on file for a live account. */
const MyDocument = () => {
  const styles = useStyles();
  const { liveId } = useParams<'MyDocument'>();
  const { state, data = [], reload } = useLoad(getUploadedDocument, liveId ? { id: liveId } : null);
  return (
    <Page white>
      {state === 'loading' ? (
        <BaseLoader />
      ) : state === 'failed' ? (
        <LoadFailed onRetry={reload} />
      ) : (
        data.length === 0 && <NoResultContent image="inReview" title="Belum Ada Dokumen" />
      )}
      {data.map(({ title, file }, index) => (
        <Pressable
          key={index}
          role="link"
          onPress={() => openOutside(file)}
          style={({ pressed }) => [styles.row, pressed && styles.pressed]}
        >
          <View style={styles.picture}>
            {PHOTOS.includes(title) ? (
              <SvgImage fullUri={file} {...styles.photo} />
            ) : (
              <Icon name="file-text" size={30} color={theme.mainColor} />
            )}
          </View>
          <View style={styles.words}>
            <Label bold size={13} color="dark1">
              {title}
            </Label>
            <Label medium color="mainColor">
              {translate('Download')}
            </Label>
          </View>
        </Pressable>
      ))}
    </Page>
  );
};

export default MyDocument;

const useStyles = createUseStyles(({ wp }) => ({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: wp(14),
    paddingVertical: wp(14),
    borderBottomWidth: 1,
    borderBottomColor: theme.borderLine,
    ...markInside,
  },
  pressed: { opacity: 0.6 },
  picture: {
    width: wp(60),
    height: wp(60),
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    borderRadius: wp(8),
    backgroundColor: theme.lightGrey,
  },
  photo: { width: wp(60), height: wp(60) },
  words: { flex: 1, gap: wp(4) },
}));
