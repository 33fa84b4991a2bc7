import { View } from 'react-native';
import type { Side, TradeScreenParams } from '@/model/trade';
import { useAppSelector } from '@/store';
import { translate } from '@/texts';
import { Icon } from '@/ui/Icon';
import { Label } from '@/ui/Label';
import { Pressable } from '@/ui/Pressable';
import { createUseStyles } from '@/ui/styles';
import { theme } from '@/ui/theme';
import { Alert } from '../shared/Alert3Angle';
import type { Draft } from '../shared/draft';
import { LotInput } from '../shared/LotInput';
import { isCorporateSelector } from '../shared/lots';
import { Block, BlockTitle } from './Block';
import type { DraftChange } from './ticketDraft';

interface DirectionBlockProps {
  params: TradeScreenParams;
  draft: Draft;
  change: DraftChange;
}

/** Buy or sell, and how much. */
export const DirectionBlock = ({ params, draft, change }: DirectionBlockProps) => {
  const styles = useStyles();
  const isCorporate = useAppSelector(isCorporateSelector);
  const sides = (['buy', 'sell'] as const).filter((side) => !params.status || params.status.endsWith(side));
  return (
    <Block>
      {!!params.entry && <SignalAlert {...params} />}
      <BlockTitle title={translate('direction')} />
      <View role="radiogroup" style={styles.sides}>
        {sides.map((side) => (
          <SideButton
            key={side}
            side={side}
            isActive={draft.side === side}
            onPress={() => change({ side })}
          />
        ))}
      </View>
      <BlockTitle title="Quantity" />
      <LotInput
        name="Quantity"
        value={draft.lot}
        onValueChange={(lot) => change({ lot })}
        isWhole={isCorporate}
      />
    </Block>
  );
};

const SignalAlert = ({ status, stopLoss = '-', takeProfit = '-' }: TradeScreenParams) => (
  <Alert
    renderLeft={infoIcon}
    label={`Order sudah terisi sesuai trading signal yang dipilih, di posisi ${status === 'potential_sell' ? 'SELL' : 'BUY'}, dengan SL ${stopLoss} dan TP ${takeProfit}`}
  />
);

const infoIcon = () => <Icon name="info" fontSize={16} />;

interface SideButtonProps {
  side: Side;
  isActive: boolean;
  onPress: () => void;
}

const SideButton = ({ side, isActive, onPress }: SideButtonProps) => {
  const styles = useStyles();
  const color = side === 'buy' ? theme.blue1 : theme.red1;
  return (
    <Pressable
      role="radio"
      aria-checked={isActive}
      onPress={onPress}
      style={[styles.side, isActive && { borderColor: color, backgroundColor: color }]}
    >
      <View style={[styles.disc, isActive && styles.activeDisc]}>
        <Icon
          name={side === 'buy' ? 'trending-up' : 'trending-down'}
          fontSize={14}
          color={isActive ? color : theme.textGrey}
        />
      </View>
      <Label bold size={13} color={isActive ? 'white' : 'textGrey'}>
        {translate(side)}
      </Label>
    </Pressable>
  );
};

const useStyles = createUseStyles(({ nz, wp }) => ({
  sides: { flexDirection: 'row', gap: wp(10), marginBottom: nz(4) },
  side: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: wp(8),
    height: nz(46),
    borderWidth: 1,
    borderRadius: nz(8),
    borderColor: theme.borderCreateLiveColor,
  },
  disc: { padding: nz(4), borderRadius: nz(12), backgroundColor: theme.bgGray },
  activeDisc: { backgroundColor: theme.white },
}));
