import { createContext, use } from 'react';
import { StyleSheet } from 'react-native';

/** Changes with the window size, so that every style table is rebuilt. */
export const DimensionContext = createContext('');

/**
 * Makes a component's style hook from a factory. The table is built once for everything that uses the hook,
 * however many rows that are, and again only when the frame's size changes. What differs from row to row
 * goes beside it: `style={[styles.bar, { width }]}`.
 */
export const createUseStyles = <Table extends StyleSheet.NamedStyles<Table>>(factory: () => Table) => {
  let cache: { dimension: string; table: Table } | undefined;
  return () => {
    const dimension = use(DimensionContext);
    if (cache?.dimension !== dimension) cache = { dimension, table: StyleSheet.create(factory()) };
    return cache.table;
  };
};
