import { View } from 'react-native';
import { TYPE_CHECK_MENU } from '@/config/constants';
import { handleRedirect, navigateMetaAccessCheck } from '@/services/guards';
import { navigate, type RouteName, type TabName } from '@/services/navigation';
import { openAlert } from '@/store/overlays';
import { Icon, type IconName } from '@/ui/Icon';
import { Label } from '@/ui/Label';
import { Pressable } from '@/ui/Pressable';
import { createUseStyles } from '@/ui/styles';
import { theme } from '@/ui/theme';
import { PAGE_ELEMENT } from '@/ui/tours';
import { useLayoutElement } from '@/ui/useLayoutElement';

const open = (route: RouteName | TabName) => () => navigate(route);
const guarded = (action: () => void) => () => navigateMetaAccessCheck(action);

const handleDepositDemo = () =>
  openAlert({
    type: 'HANDLE_DEPOSIT_DEMO',
    description:
      'Untuk melakukan deposit dana, Anda harus memiliki Akun Live. Segera buka Akun Live sekarang untuk menikmati kemudahan trading di QIVA.',
  });

const deposit = () =>
  handleRedirect(guarded(open('DepositScreen')), handleDepositDemo, TYPE_CHECK_MENU.DEPOSIT);

const menuInstances: { slug: string; caption: string; icon: IconName; handler: () => void }[] = [
  { slug: 'signal', caption: 'Signal', icon: 'radio-tower', handler: guarded(open('SignalScreen')) },
  {
    slug: 'top-mover',
    caption: 'Top Mover',
    icon: 'chart-no-axes-combined',
    handler: guarded(open('TopMoverScreen')),
  },
  { slug: 'top-volume', caption: 'Trending', icon: 'flame', handler: guarded(open('TopVolume')) },
  { slug: 'all-product', caption: 'Produk', icon: 'layout-grid', handler: guarded(open('Market')) },
  { slug: 'education', caption: 'Edukasi', icon: 'graduation-cap', handler: open('Academic') },
  { slug: 'reward', caption: 'Rewards', icon: 'gift', handler: open('reward') },
  { slug: 'deposit', caption: 'Deposit', icon: 'wallet', handler: guarded(deposit) },
  { slug: 'news', caption: 'Berita', icon: 'newspaper', handler: open('News') },
];

export const HomeMenu = () => {
  const styles = useStyles();
  const layoutElement = useLayoutElement(PAGE_ELEMENT.homeMenu);
  return (
    <View {...layoutElement} style={styles.grid}>
      {menuInstances.map(({ slug, caption, icon, handler }) => (
        <Pressable
          key={slug}
          role="button"
          testID={`menu_${slug}`}
          aria-label={caption}
          onPress={handler}
          style={({ pressed }) => [styles.item, pressed && styles.pressed]}
        >
          <View style={styles.circle}>
            <Icon name={icon} size={22} color={theme.greenDemo} />
          </View>
          <Label center size={11}>
            {caption}
          </Label>
        </Pressable>
      ))}
    </View>
  );
};

const useStyles = createUseStyles(({ wp }) => ({
  grid: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', padding: wp(8) },
  // Yoga wraps a row whose widths add up exactly.
  item: { width: '24.9%', alignItems: 'center', gap: wp(4), paddingVertical: wp(6) },
  pressed: { opacity: 0.6 },
  circle: {
    width: wp(46),
    height: wp(46),
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: wp(23),
    backgroundColor: 'rgba(0, 165, 98, 0.05)',
  },
}));
