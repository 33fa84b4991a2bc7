import { Image, View, type ImageSourcePropType, type StyleProp, type ViewStyle } from 'react-native';
import type { UploadFile } from '@/model/api';
import type { ImageRequest } from '@/store/general';
import { handleOpenImagePicker } from '@/store/overlays';
import { Pressable } from '../Pressable';
import { useField, type FormFieldProps } from '../form/useField';
import { Illustration, type IllustrationName } from '../illustrations';
import { Label } from '../Label';
import { createUseStyles } from '../styles';
import { theme } from '../theme';
import { FieldError } from './FieldError';
import { PhotoTile, SubmittedPhoto } from './PhotoTile';
import { Star } from './Star';

interface AttachmentProps extends Omit<ImageRequest, 'callback'>, FormFieldProps {
  /** The photo that the user has chosen. */
  value?: UploadFile | null;
  error?: string;
  title?: string;
  isRequired?: boolean;
  description?: string;
  /** An example photo, beside the tile. */
  exampleSource?: ImageSourcePropType;
  /** In place of an example photo. */
  exampleDrawing?: IllustrationName;
  /** Hides the example photo, so that the tile stands in the middle. */
  single?: boolean;
  /** For a profile photo: an empty tile shows a face, and every tile a camera badge. */
  profile?: boolean;
  /** Shown while there is no `value`. */
  initialUri?: string;
  /** `initialUri` was submitted before. It can be replaced, unless this is "upgrade". */
  isLiveAccount?: boolean | 'upgrade';
  onImageChange?: (photo: UploadFile) => void;
  /** Called after the camera-or-gallery dialog has opened. */
  handleModal?: () => void;
  rootStyle?: StyleProp<ViewStyle>;
}

/** A tile for one photo, which the user takes or picks. */
export const Attachment = ({
  value,
  error,
  fieldRef,
  title = '',
  isRequired,
  description,
  exampleSource,
  exampleDrawing,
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
  const { rootRef, controlProps } = useField(fieldRef);
  const example = single ? undefined : exampleSource;
  const isSubmitted = !!isLiveAccount && initialUri !== '' && !value;

  const choose = () => {
    handleOpenImagePicker({ ...request, callback: (photo) => onImageChange?.(photo) });
    handleModal?.();
  };

  return (
    <View ref={rootRef} collapsable={false} style={[styles.attachment, rootStyle]}>
      <View {...controlProps} style={[styles.tiles, !example && !exampleDrawing && styles.single]}>
        {isSubmitted ? (
          <SubmittedPhoto onReplace={isLiveAccount === 'upgrade' ? undefined : choose} />
        ) : (
          <Pressable role="button" aria-label={title || 'Unggah Foto'} onPress={choose}>
            <PhotoTile uri={value?.uri ?? initialUri} profile={profile} />
          </Pressable>
        )}
        {example && <Image accessible source={example} aria-label="Contoh foto" style={styles.example} />}
        {exampleDrawing && <Illustration name={exampleDrawing} height={150} />}
      </View>
      <Label bold color="dark1" style={styles.title}>
        {title}
        {isRequired && <Star />}
      </Label>
      {!!description && (
        <Label center color="pendingTitle" style={styles.description}>
          {description}
        </Label>
      )}
      <FieldError error={error} />
    </View>
  );
};

const useStyles = createUseStyles(({ wp }) => ({
  attachment: { alignItems: 'center', marginTop: wp(20) },
  tiles: { flexDirection: 'row', justifyContent: 'space-between', width: wp(320) },
  single: { justifyContent: 'center' },
  example: { width: wp(150), height: wp(150), borderRadius: wp(10), backgroundColor: theme.inactive },
  title: { marginTop: wp(10) },
  description: { marginTop: wp(4) },
}));
