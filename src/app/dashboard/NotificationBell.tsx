import { View } from 'react-native';
import { navigate } from '@/services/navigation';
import { useAppSelector } from '@/store';
import { unreadNotificationSelector } from '@/store/selectors';
import { Icon } from '@/ui/Icon';
import { Label } from '@/ui/Label';
import { Pressable } from '@/ui/Pressable';
import { createUseStyles } from '@/ui/styles';
import { theme } from '@/ui/theme';

export const NotificationBell = () => {
  const styles = useStyles();
  const unread = useAppSelector(unreadNotificationSelector);
  const isMany = unread > 99;
  return (
    <Pressable
      role="button"
      aria-label={unread > 0 ? `Notifikasi, ${unread} belum dibaca` : 'Notifikasi'}
      testID="btn_notif"
      hitSlop={12}
      onPress={() => navigate('Notification')}
      style={styles.bell}
    >
      <Icon name="bell" color={theme.white} />
      {unread > 0 && (
        <View style={[styles.badge, isMany && styles.wideBadge]}>
          <Label bold size={isMany ? 8 : 10} color="white" numberOfLines={1} ellipsizeMode="clip">
            {isMany ? '99+' : unread}
          </Label>
        </View>
      )}
    </Pressable>
  );
};

const useStyles = createUseStyles(({ nz }) => ({
  // Room for the badge, which would hide the bell on tall phones.
  bell: { paddingRight: nz(4), marginRight: nz(-4) },
  badge: {
    position: 'absolute',
    top: nz(-6),
    right: nz(-2),
    minWidth: nz(15),
    height: nz(15),
    paddingHorizontal: nz(3),
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: nz(8),
    backgroundColor: theme.red1,
  },
  wideBadge: { right: nz(-8) },
}));
