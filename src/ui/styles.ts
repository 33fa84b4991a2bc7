import { createContext, use } from 'react';
import { StyleSheet } from 'react-native';

/** A text that changes with the size of the frame, so that every style table is built anew. */
export const DimensionContext = createContext('');

/**
 * Makes a component's style hook from a factory. The table is built once for everything that uses the hook,
 * however many rows that are, and again only when the frame's size changes. What differs from row to row
 * goes beside it: `style={[styles.bar, { width }]}`.
 */
export const createUseStyles = <Table extends StyleSheet.NamedStyles<Table>>(factory: () => Table) => {
  let built: { dimension: string; table: Table } | undefined;
  return () => {
    const dimension = use(DimensionContext);
    if (built?.dimension !== dimension) built = { dimension, table: StyleSheet.create(factory()) };
    return built.table;
  };
};
