import { View } from 'react-native';
import type { UploadFile } from '@/model/api';
import type { FormAttribute } from '@/model/forms';
import { eKycUploadStore } from '@/services/api/documents';
import { pop } from '@/services/navigation';
import { openCameraScreen } from '@/services/photos';
import { submitRequest } from '@/services/request/submit';
import type { TextKey } from '@/texts';
import { Icon } from '@/ui/Icon';
import { SvgImage } from '@/ui/images/SvgImage';
import { Label } from '@/ui/Label';
import { Pressable } from '@/ui/Pressable';
import { wp } from '@/ui/sizes';
import { createUseStyles } from '@/ui/styles';
import { theme } from '@/ui/theme';

export type Under21Document = FormAttribute & { model?: string; screenName?: TextKey };

const textsOf = ({ attribute, description }: Under21Document, isCitizen: boolean) => {
  if (attribute === 'ktp_orang_tua_wali')
    return {
      description: `Upload foto ${isCitizen ? 'KTP' : 'Paspor'} Orang tua atau Wali Anda yang masih aktif`,
      page: isCitizen ? 'Create Live Photo Ktp Proxy' : 'Create Live Photo Passport Proxy',
    };
  if (attribute === 'document_other_1')
    return { description: 'Upload foto Kartu Keluarga Anda yang masih aktif', page: 'Create Live Photo Kk' };
  return { description, page: '' };
};

interface Under21DocumentsProps {
  documents: Under21Document[];
  isCitizen: boolean;
  isValid: (document: Under21Document) => boolean;
  onUploaded: (attribute: string) => void;
  trackPage: (page: string) => void;
}

/** The photos that an applicant under 21 adds, each uploaded as soon as it is taken. */
export const Under21Documents = ({
  documents,
  isCitizen,
  isValid,
  onUploaded,
  trackPage,
}: Under21DocumentsProps) => {
  const styles = useStyles();

  const takePhoto = (item: Under21Document) => {
    const callback = (photo: UploadFile) => {
      void submitRequest(() => eKycUploadStore({ [item.attribute]: photo }), {
        loader: true,
        successText: `Berhasil melakukan upload ${item.label}`,
        onDone: () => onUploaded(item.attribute),
      });
      pop();
    };
    trackPage(textsOf(item, isCitizen).page);
    void openCameraScreen({
      methodType: 'direct-process',
      callback,
      item,
      screenType: item.model ?? '',
      screenName: item.screenName ?? '',
    });
  };

  return documents.map((item) => (
    <Pressable
      key={item.attribute}
      role="button"
      aria-label={isValid(item) ? `${item.label}, sudah diunggah` : item.label}
      onPress={() => takePhoto(item)}
      style={styles.card}
    >
      {item.icon_png_3x ? (
        <SvgImage fullUri={item.icon_png_3x} width={wp(32)} height={wp(32)} />
      ) : (
        <Icon name="camera" size={wp(32)} color={theme.mainColor} />
      )}
      <View style={styles.texts}>
        <Label bold size={10} color="pendingTitle">
          {item.label}
        </Label>
        <Label size={9} color="pendingTitle">
          {textsOf(item, isCitizen).description}
        </Label>
      </View>
      {isValid(item) && (
        <View style={styles.badge}>
          <Icon name="check" size={wp(16)} color={theme.white} />
        </View>
      )}
    </Pressable>
  ));
};

const useStyles = createUseStyles(() => ({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: wp(12),
    minHeight: wp(60),
    marginTop: wp(12),
    paddingVertical: wp(8),
    paddingHorizontal: wp(12),
    borderRadius: wp(8),
    backgroundColor: theme.white,
  },
  texts: { flex: 1 },
  badge: {
    width: wp(24),
    height: wp(24),
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: wp(12),
    backgroundColor: theme.mainColor,
  },
}));
