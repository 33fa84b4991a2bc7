import { View } from 'react-native';
import { ProductList } from './bench/ProductList';

const list = (length: number) => () => (
  <View style={{ flex: 1, margin: -20 }}>
    <ProductList length={length} />
  </View>
);

/** The benchmark measures these. */
export const examples = { '300 products': list(300), '1000 products': list(1000) };
