import { View } from 'react-native';
import { Label } from '../Label';
import { createUseStyles } from '../styles';
import { TextButton } from '../buttons/TextButton';

/** Replaces a section that failed to load. */
export const NotLoaded = ({ onRetry }: { onRetry: () => void }) => (
  <View style={useStyles().row}>
    <Label color="textGrey">Data belum dapat dimuat.</Label>
    <TextButton label="Coba Lagi" onPress={onRetry} />
  </View>
);

const useStyles = createUseStyles(({ wp }) => ({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', minHeight: wp(36) },
}));
