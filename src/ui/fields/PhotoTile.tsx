import { Image, StyleSheet, View } from 'react-native';
import { Icon } from '../Icon';
import { Label } from '../Label';
import { createUseStyles } from '../styles';
import { theme } from '../theme';
import { VariantButton } from '../buttons/VariantButton';

/** The photo, or its placeholder. */
export const PhotoTile = ({ uri, profile }: { uri: string; profile?: boolean }) => {
  const styles = useStyles();
  if (uri)
    return (
      <View style={[styles.tile, styles.raised]}>
        <Image source={{ uri }} style={[StyleSheet.absoluteFill, styles.photo]} />
        {profile && <CameraBadge />}
      </View>
    );
  if (profile)
    return (
      <View style={[styles.tile, styles.face]}>
        <Icon name="user-round" size={80} color={theme.white} />
        <CameraBadge />
      </View>
    );
  return (
    <View style={[styles.tile, styles.raised, styles.dashed]}>
      <Icon name="image-plus" size={36} color={theme.mainColor} />
      <Label medium center size={10}>
        Unggah Foto
      </Label>
    </View>
  );
};

/** Shows that the photo can be tapped. */
const CameraBadge = () => (
  <View style={useStyles().badge}>
    <Icon name="camera" size={18} color={theme.white} />
  </View>
);

/** Shown instead of a photo that was submitted before. */
export const SubmittedPhoto = ({ onReplace }: { onReplace?: () => void }) => {
  const styles = useStyles();
  return (
    <View style={[styles.tile, styles.dashed]}>
      <Icon name="circle-check" size={28} color={theme.mainColor} />
      <Label medium center size={10}>
        Menggunakan Foto yang telah anda submit
      </Label>
      {onReplace && (
        <VariantButton noGradient label="Unggah Ulang" rootStyle={styles.again} onPress={onReplace} />
      )}
    </View>
  );
};

const useStyles = createUseStyles(({ wp }) => ({
  tile: {
    width: wp(150),
    height: wp(150),
    alignItems: 'center',
    justifyContent: 'center',
    gap: wp(6),
    padding: wp(8),
    borderRadius: wp(10),
    backgroundColor: theme.cream,
  },
  raised: { boxShadow: `0 2px 4px ${theme.lineOuter}` },
  photo: { borderRadius: wp(10) },
  dashed: { borderWidth: 1.5, borderStyle: 'dashed', borderColor: theme.mainColor },
  face: { borderRadius: wp(75), backgroundColor: theme.inactive },
  badge: {
    position: 'absolute',
    right: wp(4),
    bottom: wp(4),
    padding: wp(9),
    borderWidth: 2,
    borderColor: theme.white,
    borderRadius: wp(20),
    backgroundColor: theme.mainColor,
  },
  again: { height: wp(32) },
}));
