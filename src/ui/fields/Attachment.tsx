import { useState } from 'react';
import { Image, Text, View, type ImageSourcePropType, type StyleProp, type ViewStyle } from 'react-native';
import type { UploadFile } from '@/model/api';
import type { ImageRequest } from '@/store/general';
import { handleOpenImagePicker } from '@/store/overlays';
import { Pressable } from '../Pressable';
import { nz, wp } from '../sizes';
import { createUseStyles } from '../styles';
import { fonts, theme } from '../theme';
import { PhotoTile, SubmittedPhoto } from './PhotoTile';
import { Star } from './Star';

interface AttachmentProps extends Omit<ImageRequest, 'callback'> {
  title?: string;
  isRequired?: boolean;
  description?: string;
  /** A picture of how it should be, beside the tile. */
  exampleSource?: ImageSourcePropType;
  /** The tile alone, in the middle. */
  single?: boolean;
  /** An empty tile shows a face. */
  profile?: boolean;
  /** The picture to begin with. */
  initialUri?: string;
  /** That picture was handed in before. It can be replaced, unless this is "upgrade". */
  isLiveAccount?: boolean | 'upgrade';
  onImageChange?: (photo: UploadFile) => void;
  /** Called once the user is being asked where the picture is to come from. */
  handleModal?: () => void;
  rootStyle?: StyleProp<ViewStyle>;
}

/** A tile for one photo, which the user takes or picks. */
export const Attachment = ({
  title = '',
  isRequired,
  description,
  exampleSource,
  single,
  profile,
  initialUri = '',
  isLiveAccount,
  onImageChange,
  handleModal,
  rootStyle,
  ...request
}: AttachmentProps) => {
  const styles = useStyles();
  const [photo, setPhoto] = useState({ uri: initialUri, isNew: false });
  const example = single ? undefined : exampleSource;
  const isSubmitted = !!isLiveAccount && photo.uri !== '' && !photo.isNew;

  const choose = () => {
    const callback = (chosen: UploadFile) => {
      onImageChange?.(chosen);
      setPhoto({ uri: chosen.uri, isNew: true });
    };
    handleOpenImagePicker({ ...request, callback });
    handleModal?.();
  };

  return (
    <View style={[styles.attachment, rootStyle]}>
      <View style={[styles.tiles, !example && styles.single]}>
        {isSubmitted ? (
          <SubmittedPhoto onReplace={isLiveAccount === 'upgrade' ? undefined : choose} />
        ) : (
          <Pressable role="button" aria-label={title || 'Unggah Foto'} onPress={choose}>
            <PhotoTile uri={photo.uri} profile={profile} />
          </Pressable>
        )}
        {example && <Image source={example} aria-label="Contoh foto" style={styles.example} />}
      </View>
      <Text style={styles.title}>
        {title}
        {isRequired && <Star />}
      </Text>
      {!!description && <Text style={styles.description}>{description}</Text>}
    </View>
  );
};

const useStyles = createUseStyles(() => ({
  attachment: { alignItems: 'center', marginTop: wp(20) },
  tiles: { flexDirection: 'row', justifyContent: 'space-between', width: wp(320) },
  single: { justifyContent: 'center' },
  example: { width: wp(150), height: wp(150), borderRadius: wp(10), backgroundColor: theme.inactive },
  title: { marginTop: wp(10), fontFamily: fonts.bold, fontSize: nz(12), color: theme.dark1 },
  description: {
    marginTop: wp(4),
    fontFamily: fonts.regular,
    fontSize: nz(12),
    lineHeight: nz(18),
    color: theme.pendingTitle,
    textAlign: 'center',
  },
}));
