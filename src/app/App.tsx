import { Text, View } from 'react-native';
import { createUseStyles } from '@/ui/styles';
import { theme } from '@/ui/theme';
import { wp } from '@/ui/sizes';

export const App = () => {
  const styles = useStyles();
  return (
    <View style={styles.page}>
      <Text>QIVA</Text>
    </View>
  );
};

const useStyles = createUseStyles(() => ({
  page: { flex: 1, padding: wp(40), backgroundColor: theme.lightGrey1 },
}));
