import { createContext, use } from 'react';
import { StyleSheet } from 'react-native';

/** Changes with the window size, so that every style table is rebuilt. */
export const DimensionContext = createContext('');

/** Draws the keyboard's focus mark inside of what fills its place, where an edge would cut it. */
export const markInside = { outlineOffset: -2 };

/**
 * Makes a component's style hook from a factory. The styles are built once for all users of the hook, and again only
 * when the frame's size changes. Styles that vary go beside them: `style={[styles.bar, { width }]}`.
 */
export const createUseStyles = <Table extends StyleSheet.NamedStyles<Table>>(factory: () => Table) => {
  let cache: { dimension: string; table: Table } | undefined;
  return () => {
    const dimension = use(DimensionContext);
    if (cache?.dimension !== dimension) cache = { dimension, table: StyleSheet.create(factory()) };
    return cache.table;
  };
};
