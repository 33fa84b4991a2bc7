import { View } from 'react-native';
import { dynamicFontSize, toDisplay } from '@/pure/money';
import { RemoteImage } from '@/platform/views/RemoteImage';
import { navigate } from '@/services/navigation';
import { useAppDispatch, useAppSelector } from '@/store';
import { setModalProfile } from '@/store/general';
import { accountIdSelector, isDemoSelector, userSelector } from '@/store/selectors';
import { translate } from '@/texts';
import { VariantButton } from '@/ui/buttons/VariantButton';
import { Icon, type IconName } from '@/ui/Icon';
import { Label } from '@/ui/Label';
import { Pressable } from '@/ui/Pressable';
import { TIGHT_TEXT_SCALE } from '@/ui/sizes';
import { createUseStyles } from '@/ui/styles';
import { theme } from '@/ui/theme';
import { PAGE_ELEMENT } from '@/ui/tours';
import { useLayoutElement } from '@/ui/useLayoutElement';
import { redirectDeposit, redirectOverbook, redirectWD } from './moneyButtons';
import { BalanceSkeleton, ButtonSkeleton } from './skeletons';
import { useFigures } from './useFigures';

const MONEY_BUTTONS = [
  { testID: 'btn_deposit', text: 'deposit', icon: 'banknote-arrow-up', run: redirectDeposit },
  { testID: 'btn_withdraw', text: 'withdraw', icon: 'banknote-arrow-down', run: redirectWD },
  { testID: 'btn_overbook', text: 'Overbook', icon: 'arrow-left-right', run: redirectOverbook },
] as const;

const renderIcon = (name: IconName) => () => <Icon name={name} size={16} color={theme.mainColor} />;

/** The client's picture and name, balance and equity, and the ways to move money. */
export const AccountHeaderCard = ({ isPlaceholder }: { isPlaceholder: boolean }) => {
  const styles = useStyles();
  const dispatch = useAppDispatch();
  const { picture_url, mt4_account_name, live_accounts } = useAppSelector(userSelector);
  const account = useAppSelector(accountIdSelector);
  const layoutElement = useLayoutElement(PAGE_ELEMENT.accountHeader);
  const isDemo = useAppSelector(isDemoSelector);

  const renderButtons = () => {
    if (live_accounts?.length && !isDemo)
      return (
        <View style={styles.buttons}>
          {MONEY_BUTTONS.map(({ testID, text, icon, run }) => (
            <VariantButton
              key={testID}
              noGradient
              testID={testID}
              label={translate(text)}
              prepend={renderIcon(icon)}
              maxFontSizeMultiplier={TIGHT_TEXT_SCALE}
              onPress={() => void run()}
              rootStyle={[styles.button, styles.third]}
              style={styles.narrow}
              labelStyle={styles.narrowLabel}
            />
          ))}
        </View>
      );
    if (isPlaceholder) return <ButtonSkeleton />;
    return (
      <VariantButton
        noGradient
        testID="btn_demo_balance"
        label="Ubah Demo Balance"
        onPress={() => isDemo && navigate('TopupDemo', { account })}
        rootStyle={styles.button}
      />
    );
  };

  return (
    <View {...layoutElement} style={styles.card}>
      <View style={styles.client}>
        <Pressable
          role="button"
          aria-label="Ubah foto profil"
          onPress={() => dispatch(setModalProfile({ visible: true }))}
        >
          <View style={styles.avatar}>
            {picture_url ? (
              <RemoteImage address={picture_url} fit="cover" style={styles.picture} />
            ) : (
              <Icon name="user-round" size={34} color={theme.mainColor} />
            )}
          </View>
          <View style={styles.badge}>
            <Icon name="camera" size={12} color={theme.white} />
          </View>
        </Pressable>
        <View style={styles.fill}>
          <Label role="heading" bold size={16} color="dark1" numberOfLines={2} tight style={styles.name}>
            {mt4_account_name}
          </Label>
          <View style={styles.figures}>
            <Figure name="balance" icon="wallet" isPlaceholder={isPlaceholder} />
            <Figure name="equity" icon="chart-pie" isPlaceholder={isPlaceholder} />
          </View>
        </View>
      </View>
      {renderButtons()}
    </View>
  );
};

interface FigureProps {
  name: 'balance' | 'equity';
  icon: IconName;
  isPlaceholder: boolean;
}

const Figure = ({ name, icon, isPlaceholder }: FigureProps) => {
  const styles = useStyles();
  const read = useFigures();
  const value = read(name);
  return (
    <View style={styles.figure}>
      <Icon name={icon} size={16} color={theme.grey1} />
      <View>
        <Label size={10} color="textGrey">
          {translate(name)}
        </Label>
        {isPlaceholder ? (
          <BalanceSkeleton />
        ) : (
          <Label bold tabular size={dynamicFontSize(value)} line={18} color="dark1" testID={`more_${name}`}>
            {toDisplay(value)}
          </Label>
        )}
      </View>
    </View>
  );
};

const useStyles = createUseStyles(({ nz, wp }) => ({
  card: { gap: wp(16), paddingVertical: wp(16), paddingHorizontal: wp(20), backgroundColor: theme.white },
  client: { flexDirection: 'row', alignItems: 'center', gap: wp(16) },
  avatar: {
    width: wp(64),
    height: wp(64),
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    borderRadius: wp(32),
    backgroundColor: theme.transparentGreen,
  },
  picture: { width: '100%', height: '100%' },
  badge: {
    position: 'absolute',
    right: -wp(2),
    bottom: -wp(2),
    padding: wp(4),
    borderWidth: 2,
    borderRadius: wp(14),
    borderColor: theme.white,
    backgroundColor: theme.mainColor,
  },
  fill: { flex: 1 },
  // Sized by the window's width, since a long name fills the line.
  name: { fontSize: wp(15), lineHeight: wp(20) },
  figures: { flexDirection: 'row', marginTop: wp(4) },
  figure: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: wp(6) },
  buttons: { flexDirection: 'row', gap: wp(8) },
  button: { height: nz(44) },
  third: { flex: 1, width: 'auto' },
  narrow: { gap: wp(5), paddingHorizontal: 0 },
  narrowLabel: { fontSize: wp(11) },
}));
