import { View } from 'react-native';
import { BalanceWidget, CardBalance } from '@/features/orders/shared/BalanceWidget';
import { useAppSelector } from '@/store';
import { activeAccountSelector, userSelector } from '@/store/selectors';
import { translate } from '@/texts';
import { Label } from '@/ui/Label';
import { createUseStyles } from '@/ui/styles';
import { theme } from '@/ui/theme';
import { HomeMenu } from './HomeMenu';

/** The greeting, the balance card and the shortcuts. */
export const HomeIntroHeader = () => {
  const styles = useStyles();
  const { personal_info, welcome_message_detail } = useAppSelector(userSelector);
  const isPlaceholder = useAppSelector((state) => activeAccountSelector(state).isFakeAccount);
  return (
    <View style={styles.header}>
      <View style={styles.welcome}>
        <View style={[styles.bubble, styles.largeBubble]} />
        <View style={[styles.bubble, styles.smallBubble]} />
        <Label role="heading" size={18} line={26} color="white" numberOfLines={2}>
          {translate('welcome')}{' '}
          <Label bold size={18} line={26} color="white">
            {personal_info?.name}
          </Label>
        </Label>
        <Label color="white">{welcome_message_detail?.id}</Label>
      </View>
      {isPlaceholder ? (
        <CardBalance style={styles.balance} />
      ) : (
        <BalanceWidget getLayout style={styles.balance} />
      )}
      <HomeMenu />
    </View>
  );
};

const useStyles = createUseStyles(({ wp }) => ({
  header: { backgroundColor: theme.white },
  welcome: {
    overflow: 'hidden',
    paddingTop: wp(8),
    paddingBottom: wp(48),
    paddingHorizontal: wp(20),
    borderBottomLeftRadius: wp(40),
    backgroundColor: theme.dark1,
  },
  bubble: {
    position: 'absolute',
    aspectRatio: 1,
    borderRadius: wp(80),
    backgroundColor: theme.greyContainer,
  },
  largeBubble: { width: wp(150), left: -wp(50), bottom: -wp(70) },
  smallBubble: { width: wp(60), right: -wp(30), top: wp(4) },
  balance: { marginTop: -wp(34) },
}));
