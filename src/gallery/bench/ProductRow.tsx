import { useEffect } from 'react';
import { View } from 'react-native';
import { useQuote } from '@/services/live';
import { Label } from '@/ui/Label';
import { hp, wp } from '@/ui/sizes';
import { createUseStyles } from '@/ui/styles';
import { theme } from '@/ui/theme';
import { countDrawing } from './watch';

export interface Product {
  name: string;
  symbol: string;
}

/** The prices alone read the quote, so that a tick leaves the rest of the row as it is. */
export const ProductRow = ({ name, symbol }: Product) => {
  const styles = useStyles();
  useEffect(() => countDrawing(`row ${symbol}`, name));
  return (
    <View style={styles.row} testID="product">
      <Label bold size={14} style={styles.name}>
        {name}
      </Label>
      <Prices symbol={symbol} />
    </View>
  );
};

const Prices = ({ symbol }: Pick<Product, 'symbol'>) => {
  const styles = useStyles();
  const quote = useQuote(symbol);
  useEffect(() => countDrawing(`prices ${symbol}`, quote));
  const isRise = quote?.poin_direction === 'up';
  return (
    <>
      <Label style={styles.price}>{quote?.bid ?? '-'}</Label>
      <Label style={styles.price}>{quote?.ask ?? '-'}</Label>
      <Label style={styles.price} color={isRise ? 'blue1' : 'red1'}>
        {quote ? `${isRise ? '+' : '-'}${quote.poin}` : '-'}
      </Label>
    </>
  );
};

const useStyles = createUseStyles(() => ({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    height: hp(48),
    paddingHorizontal: wp(20),
    borderBottomWidth: 1,
    borderBottomColor: theme.lightGrey,
    backgroundColor: theme.white,
  },
  name: { flex: 1 },
  price: { width: wp(68), textAlign: 'right' },
}));
