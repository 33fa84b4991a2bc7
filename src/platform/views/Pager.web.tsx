import { StyleSheet, View } from 'react-native';
import { pageProps } from '../input/doubleTap';
import type { PagerProps } from './Pager';

/** Stacked pages, one of them visible. There is no swiping in a browser. */
export const Pager = ({ index, pages }: PagerProps) => (
  <View style={styles.pager}>
    {pages.map((page, position) => (
      <View
        key={position}
        {...pageProps}
        style={[StyleSheet.absoluteFill, position !== index && styles.hidden]}
      >
        {page}
      </View>
    ))}
  </View>
);

const styles = StyleSheet.create({ pager: { flex: 1 }, hidden: { visibility: 'hidden' } as object });
