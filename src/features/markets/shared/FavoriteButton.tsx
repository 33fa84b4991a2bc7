import { type ColorValue, type StyleProp, type ViewStyle } from 'react-native';
import { useSubmit } from '@/services/hooks';
import { loadFavorites, repeatForAccount } from '@/services/session';
import { useAppSelector } from '@/store';
import { favoriteSymbolsSelector } from '@/store/selectors';
import { Icon } from '@/ui/Icon';
import { Pressable } from '@/ui/Pressable';
import { theme } from '@/ui/theme';
import { markSymbolAsFavorite, removeSymbolFromFavorite } from '../favorites';
import { useProduct } from './useProduct';

interface FavoriteButtonProps {
  symbol: string;
  /** Of the empty heart. */
  color?: ColorValue;
  style?: StyleProp<ViewStyle>;
}

/** The heart follows the store, so it changes once the server has confirmed. */
export const FavoriteButton = ({ symbol, color = theme.metagroup, style }: FavoriteButtonProps) => {
  const isFavorite = useAppSelector((state) => favoriteSymbolsSelector(state).includes(symbol));
  const product = useProduct(symbol);
  // With `perItem`, adding and removing count as two items, so that a change can be undone at once.
  const [toggle] = useSubmit(
    (of: string, isAdded: boolean) => (isAdded ? markSymbolAsFavorite : removeSymbolFromFavorite)(of),
    {
      perItem: true,
      onSettled: ({ end }) => {
        if (end === 'unknown') void repeatForAccount(loadFavorites);
      },
    },
  );
  return (
    <Pressable
      role="switch"
      aria-label={`Favorit ${product?.label ?? ''}`}
      aria-checked={isFavorite}
      hitSlop={12}
      onPress={() => void toggle(symbol, !isFavorite)}
      style={({ pressed }) => [style, pressed && { opacity: 0.5 }]}
    >
      <Icon name="heart" color={isFavorite ? theme.red1 : color} filled={isFavorite} />
    </Pressable>
  );
};
