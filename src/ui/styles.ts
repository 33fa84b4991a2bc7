import { createContext, use } from 'react';
import { StyleSheet } from 'react-native';

/** A text that changes with the size of the frame, so that every style table is built anew. */
export const DimensionContext = createContext('');

// oxlint-disable-next-line typescript/no-explicit-any -- the type that StyleSheet.create itself uses
type Styles<T> = StyleSheet.NamedStyles<T> | StyleSheet.NamedStyles<any>;

/**
 * Makes a component's style hook from a factory. The table is built once for all users of the hook, and
 * again only when the frame's size or one of the inputs changes.
 */
export function createUseStyles<T extends Styles<T>, Inputs extends object | void = void>(
  factory: (inputs: Inputs) => T,
) {
  const tables = new Map<string, T>();
  let builtFor = '';
  return (inputs: Inputs): T => {
    const dimension = use(DimensionContext);
    if (dimension !== builtFor) tables.clear();
    builtFor = dimension;
    const key = JSON.stringify(inputs);
    const table = tables.get(key) ?? StyleSheet.create(factory(inputs));
    tables.set(key, table);
    return table;
  };
}
