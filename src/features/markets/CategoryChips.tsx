import { View } from 'react-native';
import { Chip } from '@/ui/Chip';
import { createUseStyles } from '@/ui/styles';
import { PAGE_ELEMENT } from '@/ui/tours';
import { useLayoutElement } from '@/ui/useLayoutElement';
import { CATEGORIES, FAVORITES, type Category } from './categories';

interface CategoryChipsProps {
  categories?: Category[];
  /** Has no margins, and isn't registered for the tour. */
  inSheet?: boolean;
  current: Category;
  onChoose: (category: Category) => void;
}

export const CategoryChips = ({
  categories = CATEGORIES,
  inSheet,
  current,
  onChoose,
}: CategoryChipsProps) => {
  const styles = useStyles();
  const layoutElement = useLayoutElement(inSheet ? undefined : PAGE_ELEMENT.marketFilterSlider);
  return (
    <View {...layoutElement} role="tablist" style={[styles.row, inSheet && styles.inSheet]}>
      {categories.map((category) => (
        <Chip
          key={category.id}
          label={category.label}
          isCurrent={category === current}
          onPress={() => onChoose(category)}
          element={!inSheet && category === FAVORITES ? PAGE_ELEMENT.marketFavorites : undefined}
          style={styles.chip}
        />
      ))}
    </View>
  );
};

const useStyles = createUseStyles(({ wp }) => ({
  row: { flexDirection: 'row', gap: wp(8), paddingHorizontal: wp(20), paddingVertical: wp(12) },
  inSheet: { paddingHorizontal: 0, paddingVertical: 8 },
  chip: { flexGrow: 1, paddingHorizontal: wp(10) },
}));
