import { View } from 'react-native';
import { wp } from '@/ui/sizes';
import { createUseStyles } from '@/ui/styles';
import { theme } from '@/ui/theme';

/** Stands in place of the account's number until the client has an account. */
export const IdHeaderUser = () => {
  const styles = useStyles();
  return <View style={styles.bar} />;
};

const useStyles = createUseStyles(() => ({
  bar: { width: wp(70), height: wp(14), borderRadius: wp(30), backgroundColor: theme.bgIdUser },
}));
