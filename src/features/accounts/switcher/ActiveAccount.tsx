import { View } from 'react-native';
import { toDisplay } from '@/pure/money';
import { useAccountSummaryStore } from '@/services/live';
import { useAppSelector } from '@/store';
import { activeAccountSelector, isDemoSelector } from '@/store/selectors';
import { translate } from '@/texts';
import { Icon } from '@/ui/Icon';
import { Label } from '@/ui/Label';
import { LoadingPlaceholder, LoadingPlaceholderContainer } from '@/ui/states/LoadingPlaceholder';
import { createUseStyles } from '@/ui/styles';
import { theme } from '@/ui/theme';
import { AccountTag } from '../AccountTag';

/** The active account's number, kind and live figures. A client without an account sees placeholder bars. */
export const ActiveAccount = () => {
  const styles = useStyles();
  const isDemo = useAppSelector(isDemoSelector);
  const { id, isFakeAccount } = useAppSelector(activeAccountSelector);
  return (
    <View style={styles.block}>
      <View style={styles.account}>
        <Icon name="user-round" size={24} color={theme.mainColor} />
        {isFakeAccount ? (
          <Bar />
        ) : (
          <Label bold size={14} color="dark1">
            {id}
          </Label>
        )}
        <AccountTag
          {...(isDemo ? { label: 'DEMO', color: 'greenDemo' } : { label: 'LIVE', color: 'yellowLive' })}
        />
      </View>
      {isFakeAccount ? <Figures /> : <LiveFigures />}
    </View>
  );
};

const LiveFigures = () => {
  const live = useAccountSummaryStore();
  const stored = useAppSelector(activeAccountSelector);
  // The account's last known figures show until the first reply.
  const { balance, equity } = live ?? stored;
  return <Figures balance={Number(balance)} equity={Number(equity)} />;
};

const Figures = ({ balance, equity }: { balance?: number; equity?: number }) => {
  const styles = useStyles();
  return (
    <View style={styles.figures}>
      <Figure name={translate('yourBalance')} amount={balance} />
      <View style={styles.divider} />
      <Figure name={translate('yourEquity')} amount={equity} />
    </View>
  );
};

/** From this amount on, only the smaller font fits. */
const LARGE = 100_000;

const Figure = ({ name, amount }: { name: string; amount?: number }) => (
  <View style={useStyles().figure}>
    <Label size={10} color="metagroup">
      {name}
    </Label>
    {amount === undefined ? (
      <Bar />
    ) : (
      <Label bold tabular size={amount >= LARGE ? 10 : 14} line={21} color="mainColor">
        {toDisplay(amount)}
      </Label>
    )}
  </View>
);

const Bar = () => (
  <LoadingPlaceholderContainer>
    <LoadingPlaceholder shape="RECTANGLE" style={useStyles().bar} />
  </LoadingPlaceholderContainer>
);

const useStyles = createUseStyles(({ wp }) => ({
  block: { gap: wp(14), paddingVertical: wp(12) },
  account: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: wp(8) },
  figures: { flexDirection: 'row', justifyContent: 'center' },
  figure: { width: wp(120), alignItems: 'center', gap: wp(4) },
  divider: { width: 1, backgroundColor: theme.borderLine },
  bar: { width: wp(70), height: wp(14), marginTop: 0, borderRadius: wp(30) },
}));
