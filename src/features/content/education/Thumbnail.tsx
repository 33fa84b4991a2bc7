import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { RemoteImage } from '@/platform/views/RemoteImage';
import { Icon } from '@/ui/Icon';
import { useSizes } from '@/ui/sizes';
import { createUseStyles } from '@/ui/styles';
import { theme } from '@/ui/theme';

/** A video's picture, darkened, under a play mark. */
export const Thumbnail = ({
  address,
  markSize,
  style,
}: {
  address?: string;
  /** In design units. */
  markSize: number;
  style: StyleProp<ViewStyle>;
}) => {
  const styles = useStyles();
  const { wp } = useSizes();
  return (
    <View style={[styles.frame, style]}>
      {!!address && <RemoteImage address={address} fit="cover" style={StyleSheet.absoluteFill} />}
      <View style={[StyleSheet.absoluteFill, styles.shade]}>
        <View style={[styles.mark, { padding: wp(markSize / 4) }]}>
          <Icon filled name="play" size={markSize / 2} color={theme.white} />
        </View>
      </View>
    </View>
  );
};

const useStyles = createUseStyles(({ wp }) => ({
  frame: { borderRadius: wp(8), overflow: 'hidden', backgroundColor: theme.dark2 },
  mark: { borderRadius: wp(40), backgroundColor: theme.mainColor },
  shade: { alignItems: 'center', justifyContent: 'center', backgroundColor: theme.transparent },
}));
