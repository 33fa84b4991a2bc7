import { useLoad } from '@/services/hooks';
import { loadFavorites, loadProducts } from '@/services/session';
import { LoadFailed } from '@/ui/states/LoadFailed';
import { NoResultContent } from '@/ui/states/NoResultContent';
import { type Category, FAVORITES } from './categories';
import { MarketSkeleton } from './MarketSkeleton';

interface EmptyCategoryProps {
  category: Category;
  /** The account's products have loaded, but none is in this category. */
  hasProducts: boolean;
  onAdd: () => void;
}

/** A list may be empty because it failed to load, so it is reloaded before the empty state shows. */
export const EmptyCategory = ({ category, hasProducts, onAdd }: EmptyCategoryProps) => {
  const isFavorites = category === FAVORITES;
  const missing = !hasProducts ? 'products' : isFavorites ? 'favorites' : null;
  const { state, reload } = useLoad(readAgain, missing);

  if (state === 'loading') return <MarketSkeleton />;
  if (state === 'failed') return <LoadFailed onRetry={reload} />;
  if (!isFavorites)
    return <NoResultContent image="signalIndex" title={`Belum Ada Produk ${category.label}`} />;
  return (
    <NoResultContent
      image="noFavorites"
      title="Belum Ada Produk Favorit"
      subTitle="Dapatkan update terbaru untuk produk favorit Anda"
      pageButton={{ label: 'Tambah Produk', onPress: onAdd }}
    />
  );
};

const readAgain = async (missing: 'products' | 'favorites') =>
  (await (missing === 'products' ? loadProducts(true) : loadFavorites())) ?? undefined;
