import { View } from 'react-native';
import type { DocumentItem } from '@/model/documents';
import { Card } from '@/ui/Card';
import { useControlProps } from '@/ui/form/sending';
import { Icon, type IconName } from '@/ui/Icon';
import { SvgImage } from '@/ui/images/SvgImage';
import { Label } from '@/ui/Label';
import { Pressable } from '@/ui/Pressable';
import { createUseStyles } from '@/ui/styles';
import { theme } from '@/ui/theme';

interface DocumentCardProps {
  item: DocumentItem;
  /** For a document that comes without the server's picture. */
  icon?: IconName;
  /** Its photo has been taken. */
  isValid: boolean;
  onPress: () => void;
}

/** A document to photograph. */
export const DocumentCard = ({ item, icon, isValid, onPress }: DocumentCardProps) => {
  const styles = useStyles();
  return (
    <Card {...useControlProps()} style={styles.card}>
      <Pressable role="button" testID={item.title} onPress={() => onPress()} style={styles.row}>
        {icon ? (
          <Icon name={icon} size={28} color={theme.mainColor} />
        ) : (
          <SvgImage fullUri={item.icon_png_3x} {...styles.logo} />
        )}
        <View style={styles.texts}>
          <Label bold size={13} color="dark1">
            {item.label}
          </Label>
          <Label size={11}>{item.description}</Label>
        </View>
        {isValid ? <PhotoTaken /> : <Icon name="camera" color={theme.grey1} />}
      </Pressable>
    </Card>
  );
};

export const PhotoTaken = () => (
  <View accessible role="img" aria-label="Sudah difoto" style={useStyles().badge}>
    <Icon name="check" size={14} color={theme.white} />
  </View>
);

const useStyles = createUseStyles(({ wp }) => ({
  card: { marginTop: wp(16) },
  row: { flexDirection: 'row', alignItems: 'center', gap: wp(14), padding: wp(16) },
  logo: { width: wp(32), height: wp(32) },
  texts: { flex: 1, gap: wp(2) },
  badge: {
    width: wp(20),
    height: wp(20),
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: wp(10),
    backgroundColor: theme.mainColor,
  },
}));
