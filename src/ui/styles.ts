import { StyleSheet } from 'react-native';
import { type Sizes, useSizes } from './sizes';

/** Draws the keyboard's focus ring inside a view, where the edge of the parent would cut it off. */
export const markInside = { outlineOffset: -2 };

/**
 * Makes a component's style hook from a factory. The styles are built once for all users of the hook, and
 * again only when the frame's size changes. Styles that vary go beside them:
 * `style={[styles.bar, { width }]}`.
 */
export const createUseStyles = <Table extends StyleSheet.NamedStyles<Table>>(
  factory: (sizes: Sizes) => Table,
) => {
  let cache: { sizes: Sizes; table: Table } | undefined;
  return () => {
    const sizes = useSizes();
    if (cache?.sizes !== sizes) cache = { sizes, table: StyleSheet.create(factory(sizes)) };
    return cache.table;
  };
};
