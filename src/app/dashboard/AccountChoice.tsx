import { View } from 'react-native';
import { checkActiveLiveAccount } from '@/services/guards';
import { alertAccountInPreparation } from '@/services/session/account/gatewayToken';
import { store, useAppSelector } from '@/store';
import { openAccountSlider } from '@/store/overlays';
import { accountIdSelector, activeAccountSelector, isDemoSelector } from '@/store/selectors';
import { Icon } from '@/ui/Icon';
import { Label } from '@/ui/Label';
import { Pressable } from '@/ui/Pressable';
import { createUseStyles } from '@/ui/styles';
import { theme } from '@/ui/theme';
import { PAGE_ELEMENT } from '@/ui/tours';
import { useLayoutElement } from '@/ui/useLayoutElement';
import { IdHeaderUser } from './IdHeaderUser';

/** The active account, which opens the account switcher. */
export const AccountChoice = () => {
  const styles = useStyles();
  const account = useAppSelector(accountIdSelector);
  const isDemo = useAppSelector(isDemoSelector);
  const isFakeAccount = useAppSelector((state) => activeAccountSelector(state).isFakeAccount);
  const layoutElement = useLayoutElement(PAGE_ELEMENT.accountChoice);
  const kind = isDemo ? 'DEMO' : 'LIVE';
  return (
    <Pressable
      {...layoutElement}
      role="button"
      aria-label={`Ganti akun, ${kind} ${isFakeAccount ? '' : account}`.trim()}
      hitSlop={12}
      onPress={openAccounts}
      style={styles.row}
    >
      {isFakeAccount ? (
        <IdHeaderUser />
      ) : (
        <Label bold size={14} line={18} color="white">
          {account}
        </Label>
      )}
      <View style={styles.kind}>
        <View style={[styles.badge, isDemo ? styles.demo : styles.live]}>
          <Label bold size={10} line={12} color={isDemo ? 'white' : 'liveLabel'}>
            {kind}
          </Label>
        </View>
        <Icon name="chevron-down" size={16} color={theme.white} />
      </View>
    </Pressable>
  );
};

/** Without a usable account, the switcher opens only once a live account is past its application. */
const openAccounts = () => {
  const { isFakeAccount } = activeAccountSelector(store.getState());
  if (isFakeAccount && checkActiveLiveAccount()) alertAccountInPreparation();
  else openAccountSlider();
};

const useStyles = createUseStyles(({ wp }) => ({
  row: { flexDirection: 'row', alignItems: 'center', gap: wp(8), borderRadius: wp(4) },
  kind: { flexDirection: 'row', alignItems: 'center', gap: wp(2) },
  badge: { paddingHorizontal: wp(6), paddingVertical: wp(2), borderRadius: wp(4) },
  demo: { backgroundColor: theme.greenDemo },
  live: { backgroundColor: theme.yellowLive },
}));
