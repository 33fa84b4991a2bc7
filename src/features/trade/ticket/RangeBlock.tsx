import { StyleSheet } from 'react-native';
import { useProduct } from '@/features/markets/shared/useProduct';
import type { PriceTick } from '@/model/market';
import { calculateRangeSimulation, rangeUnit } from '@/pure/dailyRange';
import { getAdrData } from '@/services/api/markets';
import { useLoad } from '@/services/hooks';
import { useAppSelector } from '@/store';
import { activeAccountSelector } from '@/store/selectors';
import { Fact } from '@/ui/Fact';
import { Icon } from '@/ui/Icon';
import { Label } from '@/ui/Label';
import { Pressable } from '@/ui/Pressable';
import { Block } from './Block';

interface RangeBlockProps {
  symbol: string;
  quote: PriceTick | undefined;
  isOpen: boolean;
  onToggle: () => void;
}

/** The average daily range beside today's. */
export const RangeBlock = ({ symbol, quote, isOpen, onToggle }: RangeBlockProps) => {
  const server = useAppSelector((state) => activeAccountSelector(state).server);
  const { data } = useLoad(getAdrData, symbol && server ? { server, symbol } : null);
  const isIndex = useProduct(symbol)?.type === 'INDEX';
  return (
    <Block>
      <Pressable role="button" aria-expanded={isOpen} hitSlop={12} onPress={onToggle} style={styles.heading}>
        <Label bold size={13} color="dark1">
          Average Daily Range
        </Label>
        <Icon name={isOpen ? 'chevron-up' : 'chevron-down'} />
      </Pressable>
      {isOpen && <Fact label="Range 14 hari">{`${data?.total ?? ''} ${rangeUnit(isIndex)}`}</Fact>}
      {isOpen && <Fact label="Range hari ini">{quote ? calculateRangeSimulation(quote, isIndex) : '-'}</Fact>}
    </Block>
  );
};

const styles = StyleSheet.create({
  heading: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    // Cancels the chevron's own margin, so that it lines up with the switches.
    marginRight: -4,
  },
});
