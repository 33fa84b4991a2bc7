import { Pressable, Text, View } from 'react-native';
import { checkActiveLiveAccount } from '@/services/guards';
import { alertAccountInPreparation } from '@/services/session/account/gatewayToken';
import { store, useAppSelector } from '@/store';
import { openAccountSlider } from '@/store/overlays';
import { activeAccountParser, activeAccountSelector } from '@/store/selectors';
import { Icon } from '@/ui/Icon';
import { nz, wp } from '@/ui/sizes';
import { createUseStyles } from '@/ui/styles';
import { theme } from '@/ui/theme';
import { IdHeaderUser } from './IdHeaderUser';

/** The active account, with the way to the others. */
export const AccountChoice = () => {
  const styles = useStyles();
  const { idDisplay, isDemo } = useAppSelector(activeAccountParser);
  const isFakeAccount = useAppSelector((state) => activeAccountSelector(state).isFakeAccount);
  const kind = isDemo ? 'DEMO' : 'LIVE';
  return (
    <View style={styles.row}>
      {isFakeAccount ? <IdHeaderUser /> : <Text style={styles.id}>{idDisplay}</Text>}
      <Pressable
        role="button"
        aria-label={`Ganti akun, ${kind}`}
        hitSlop={wp(12)}
        onPress={openAccounts}
        style={styles.button}
      >
        <View style={[styles.badge, isDemo ? styles.demo : styles.live]}>
          <Text style={[styles.kind, isDemo ? styles.demoKind : styles.liveKind]}>{kind}</Text>
        </View>
        <Icon name="chevron-down" size={wp(16)} color={theme.white} />
      </Pressable>
    </View>
  );
};

/** Without a usable account there is something to choose once a live account is past its application. */
const openAccounts = () => {
  const { isFakeAccount } = activeAccountSelector(store.getState());
  if (isFakeAccount && checkActiveLiveAccount()) alertAccountInPreparation();
  else openAccountSlider();
};

const useStyles = createUseStyles(() => ({
  row: { flexDirection: 'row', alignItems: 'center', gap: wp(8) },
  id: { fontFamily: 'Gotham-Bold', fontSize: nz(14), color: theme.white },
  button: { flexDirection: 'row', alignItems: 'center', gap: wp(2) },
  badge: { paddingHorizontal: wp(6), paddingVertical: wp(2), borderRadius: wp(4) },
  demo: { backgroundColor: theme.greenDemo },
  live: { backgroundColor: theme.yellowLive },
  kind: { fontFamily: 'Gotham-Bold', fontSize: nz(10) },
  demoKind: { color: theme.white },
  liveKind: { color: theme.liveLabel },
}));
