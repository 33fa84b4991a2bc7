import { StyleSheet, View } from 'react-native';
import type { PagerProps } from './Pager';

/** Pages one over the other, one of them to be seen. A browser keeps its own swipes. */
export const Pager = ({ index, pages }: PagerProps) => (
  <View style={styles.pager}>
    {pages.map((page, position) => (
      <View key={position} style={[StyleSheet.absoluteFill, position !== index && styles.hidden]}>
        {page}
      </View>
    ))}
  </View>
);

const styles = StyleSheet.create({ pager: { flex: 1 }, hidden: { visibility: 'hidden' } as object });
