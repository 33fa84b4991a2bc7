import { View, type StyleProp, type ViewStyle } from 'react-native';
import { getClientTopMovers } from '@/services/api/markets';
import { navigateMetaAccessCheck } from '@/services/guards';
import { useDidUpdateEffect, useLoad } from '@/services/hooks';
import { navigate } from '@/services/navigation';
import { useAppSelector } from '@/store';
import { activeAccountSelector, tradeableSymbolSelector } from '@/store/selectors';
import { Label } from '@/ui/Label';
import { Section } from '@/ui/page/Section';
import { createUseStyles } from '@/ui/styles';
import { PAGE_ELEMENT } from '@/ui/tours';
import { useLayoutElement } from '@/ui/useLayoutElement';
import { RowsLoading, RowsNotLoaded } from '../RowsLoading';
import { MOVER_HEIGHT, MOVERS_TEXT, TopMoverItem } from '../TopMoverItem';

const LIMIT = 3;

interface HomeTopMoversProps {
  /** Home is being pulled to refresh, which renews the charts. */
  refreshing?: boolean;
  rootStyle?: StyleProp<ViewStyle>;
}

/** Home's three biggest moves of the day. It loads whenever the account's symbols change. */
export const HomeTopMovers = ({ refreshing = false, rootStyle }: HomeTopMoversProps) => {
  const styles = useStyles();
  const layoutElement = useLayoutElement(PAGE_ELEMENT.TOPMOVER);
  const symbol = useAppSelector(tradeableSymbolSelector);
  const server = useAppSelector((state) => activeAccountSelector(state).server);
  const isPlaceholder = useAppSelector((state) => activeAccountSelector(state).isFakeAccount);
  const { data, state, reload } = useLoad(
    getClientTopMovers,
    symbol.length && server ? { limit: LIMIT, symbol, server } : null,
  );
  useDidUpdateEffect(() => {
    if (refreshing && state === 'failed') reload();
  }, [refreshing]);
  const showAll = () => navigateMetaAccessCheck(() => navigate('TopMoverScreen'));

  return (
    <View {...layoutElement} style={rootStyle}>
      <Section title="Top Mover" link={{ label: 'Lihat Semua', onPress: showAll }}>
        <Label size={10} color="textGrey">
          {MOVERS_TEXT}
        </Label>
        <View style={[styles.rows, isPlaceholder && styles.oneRow]}>
          {data?.length ? (
            data.map((item) => <TopMoverItem key={item.symbol} item={item} shouldUpdateImage={refreshing} />)
          ) : state === 'loading' ? (
            <RowsLoading count={LIMIT} height={MOVER_HEIGHT} />
          ) : state === 'failed' ? (
            <RowsNotLoaded count={LIMIT} height={MOVER_HEIGHT} onRetry={reload} />
          ) : (
            <Label center color="textGrey">
              {state === 'idle' ? 'Tersedia setelah akun Anda siap.' : 'Belum ada pergerakan harga.'}
            </Label>
          )}
        </View>
      </Section>
    </View>
  );
};

const useStyles = createUseStyles(({ wp }) => ({
  rows: { minHeight: LIMIT * wp(MOVER_HEIGHT), justifyContent: 'center', marginTop: wp(10) },
  oneRow: { minHeight: wp(MOVER_HEIGHT) },
}));
