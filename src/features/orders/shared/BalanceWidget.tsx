import { type ReactNode, useState } from 'react';
import { View, type StyleProp, type ViewStyle } from 'react-native';
import { dynamicFontSize, toDisplay } from '@/pure/money';
import { useAccountSummaryStore } from '@/services/live';
import { navigate } from '@/services/navigation';
import { store, useAppSelector } from '@/store';
import { activeAccountSelector } from '@/store/selectors';
import { translate } from '@/texts';
import { Button } from '@/ui/buttons/Button';
import { Card } from '@/ui/Card';
import { Icon, type IconName } from '@/ui/Icon';
import { Label } from '@/ui/Label';
import { Pressable } from '@/ui/Pressable';
import { useSizes } from '@/ui/sizes';
import { LoadingPlaceholder, LoadingPlaceholderContainer } from '@/ui/states/LoadingPlaceholder';
import { createUseStyles } from '@/ui/styles';
import { theme } from '@/ui/theme';
import { PAGE_ELEMENT } from '@/ui/tours';
import { useLayoutElement } from '@/ui/useLayoutElement';

interface BalanceWidgetProps {
  /** "order" shows only the figures; the default also leads to the More tab and to funding. */
  variant?: 'default' | 'order';
  /** Under the figures: a `ProfitLoss`. */
  WithProfit?: ReactNode;
  /** Registers the card's position for the tours. */
  getLayout?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** The live balance and equity of the active account. */
export const BalanceWidget = ({ variant = 'default', WithProfit, getLayout, style }: BalanceWidgetProps) => {
  const styles = useStyles();
  const layoutElement = useLayoutElement(getLayout ? PAGE_ELEMENT.balanceHeader : undefined);
  const onPress = variant === 'default' ? () => navigate('More') : undefined;
  return (
    <Card {...layoutElement} style={[styles.card, style]}>
      <View style={styles.row}>
        <Figure name="balance" icon="wallet" onPress={onPress} />
        <View style={styles.divider} />
        <Figure name="equity" icon="chart-pie" onPress={onPress} />
        {variant === 'default' && <FundButton />}
      </View>
      {WithProfit}
    </Card>
  );
};

interface FigureProps {
  name: 'balance' | 'equity';
  icon: IconName;
  onPress?: () => void;
}

const Figure = ({ name, icon, onPress }: FigureProps) => {
  const styles = useStyles();
  const content = (
    <>
      <View style={styles.icon}>
        <Icon name={icon} size={16} color={theme.mainColor} />
      </View>
      <View style={styles.texts}>
        <Label size={10} color="textGrey">
          {translate(name)}
        </Label>
        <Amount name={name} />
      </View>
    </>
  );
  if (!onPress) return <View style={styles.figure}>{content}</View>;
  return (
    <Pressable role="button" testID={`btn_${name}`} onPress={onPress} style={styles.figure}>
      {content}
    </Pressable>
  );
};

const Amount = ({ name }: Pick<FigureProps, 'name'>) => {
  const { nz } = useSizes();
  const live = useAccountSummaryStore()?.[name];
  const stored = useAppSelector((state) => activeAccountSelector(state)[name]);
  const amount = live ?? (Number(stored) || 0);
  const text = toDisplay(amount);
  const [width, setWidth] = useState<number>();
  // Fonts scale with the height and the card with the width, and browsers ignore `adjustsFontSizeToFit`.
  const fontSize = Math.min(nz(dynamicFontSize(amount)), width ? width / widthInEms(text) : Infinity);
  return (
    <View onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}>
      <Label bold tabular line={18} color="dark1" numberOfLines={1} adjustsFontSizeToFit style={{ fontSize }}>
        {text}
      </Label>
    </View>
  );
};

const widthInEms = (text: string) =>
  [...text].reduce((sum, one) => sum + (',.'.includes(one) ? 0.3 : 0.71), 0);

const renderPlus = () => <Icon name="plus" size={18} color={theme.white} />;

const FundButton = () => {
  const styles = useStyles();
  const isDemo = useAppSelector((state) => activeAccountSelector(state).is_demo_account);
  const fund = () =>
    isDemo
      ? navigate('TopupDemo', { account: activeAccountSelector(store.getState()).id })
      : navigate('DepositScreen');
  return (
    <Button
      accessibilityLabel={isDemo ? 'Top Up' : 'Deposit'}
      hitSlop={6}
      onPress={fund}
      prepend={renderPlus}
      rootStyle={styles.button}
      style={styles.round}
    />
  );
};

/** The total profit row of the balance card. It shows "-" while the total isn't known. */
export const ProfitLoss = ({ PL, disclaimer }: { PL?: number | string; disclaimer?: boolean }) => {
  const styles = useStyles();
  const total = toDisplay(PL);
  return (
    <View style={styles.profit}>
      <View style={styles.total}>
        <Label size={11}>Total Profit / Loss</Label>
        <Label bold tabular size={13} color={total.startsWith('$-') ? 'red1' : 'blue1'}>
          {total}
        </Label>
      </View>
      {disclaimer && (
        <Label size={9} color="textGrey">
          *Berdasarkan posisi tertutup pada periode yang dipilih.
        </Label>
      )}
    </View>
  );
};

/** The skeleton of the balance card. */
export const CardBalance = ({ style }: Pick<BalanceWidgetProps, 'style'>) => {
  const styles = useStyles();
  const layoutElement = useLayoutElement(PAGE_ELEMENT.balanceHeader);
  const figure = (
    <View style={styles.figure}>
      <LoadingPlaceholder style={[styles.iconBlock, styles.centered]} />
      <View>
        <LoadingPlaceholder loopingCounts={2} style={styles.bar} styleLoop={[styles.shortBar]} />
      </View>
    </View>
  );
  return (
    <Card {...layoutElement} style={[styles.card, style]}>
      <LoadingPlaceholderContainer>
        <View style={styles.row}>
          {figure}
          <View style={styles.divider} />
          {figure}
          <LoadingPlaceholder style={[styles.button, styles.round, styles.centered]} />
        </View>
      </LoadingPlaceholderContainer>
    </Card>
  );
};

const useStyles = createUseStyles(({ wp }) => {
  const square = { width: wp(28), height: wp(28), borderRadius: wp(8) };
  return {
    card: { alignSelf: 'center', paddingHorizontal: wp(12) },
    row: { flexDirection: 'row', alignItems: 'center', gap: wp(8), height: wp(58) },
    figure: { flex: 1, alignSelf: 'stretch', flexDirection: 'row', alignItems: 'center', gap: wp(7) },
    icon: { ...square, alignItems: 'center', justifyContent: 'center', backgroundColor: theme.green1 },
    texts: { flex: 1 },
    divider: { width: 1, height: wp(30), backgroundColor: theme.metagroupBorder },
    button: { width: wp(32), height: wp(32) },
    round: { borderRadius: wp(16) },
    profit: { paddingVertical: wp(10), borderTopWidth: 1, borderTopColor: theme.metagroupBorder },
    total: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
    iconBlock: square,
    centered: { alignSelf: 'center', marginTop: 0 },
    bar: { width: wp(72), height: wp(11), marginTop: wp(3), marginBottom: wp(3) },
    shortBar: { width: wp(44) },
  };
});
