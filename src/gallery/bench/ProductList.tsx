import { FlashList } from '@shopify/flash-list';
import { useEffect, useState } from 'react';
import { getAllProducts } from '@/services/api/markets';
import { useQuoteFeed } from '@/services/live';
import { type Product, ProductRow } from './ProductRow';
import { signIn } from './signIn';

/** A list of products with live prices, as long as the benchmark asks for. */
export const ProductList = ({ length }: { length: number }) => {
  const [products, setProducts] = useState<Product[]>([]);
  useEffect(() => void load(length).then(setProducts), [length]);
  useQuoteFeed(products.map(({ symbol }) => symbol));
  return (
    <FlashList
      data={products}
      testID="products"
      keyExtractor={({ symbol }) => symbol}
      renderItem={({ item }) => <ProductRow {...item} />}
    />
  );
};

/** The broker's own products, over and over under other endings, which it quotes as well. */
const load = async (length: number) => {
  await signIn();
  const { data = [] } = (await getAllProducts()) ?? {};
  return Array.from({ length }, (_, index): Product => {
    const { product_name, product_symbol } = data[index % data.length]!;
    return { name: product_name, symbol: `${product_symbol}.${index}` };
  });
};
