import { View } from 'react-native';
import { Label } from '@/ui/Label';
import { Pressable } from '@/ui/Pressable';
import { nz, wp } from '@/ui/sizes';
import { createUseStyles } from '@/ui/styles';
import { theme } from '@/ui/theme';
import { PAGE_ELEMENT } from '@/ui/tours';
import { useLayoutElement } from '@/ui/useLayoutElement';
import { CATEGORIES, type Category } from './categories';

interface CategoryChipsProps {
  categories?: Category[];
  /** Without margins of its own, and unknown to the tour. */
  inSheet?: boolean;
  current: Category;
  onChoose: (category: Category) => void;
}

const IN_SHEET = { paddingHorizontal: 0, paddingVertical: 8 };

export const CategoryChips = ({
  categories = CATEGORIES,
  inSheet,
  current,
  onChoose,
}: CategoryChipsProps) => (
  <View role="tablist" style={[useStyles().row, inSheet && IN_SHEET]}>
    {categories.map((category) => (
      <Chip
        key={category.id}
        label={category.label}
        isCurrent={category === current}
        onPress={() => onChoose(category)}
        // The tour takes the height of the whole row from its last chip.
        element={!inSheet && category === CATEGORIES.at(-1) ? PAGE_ELEMENT.marketFilterSlider : undefined}
      />
    ))}
  </View>
);

interface ChipProps {
  label: string;
  isCurrent: boolean;
  onPress: () => void;
  element?: string;
}

const Chip = ({ label, isCurrent, onPress, element }: ChipProps) => {
  const styles = useStyles();
  const layoutElement = useLayoutElement(element);
  return (
    <Pressable
      {...layoutElement}
      role="tab"
      aria-selected={isCurrent}
      onPress={onPress}
      style={[styles.chip, isCurrent && styles.current]}
    >
      <Label medium color={isCurrent ? 'white' : 'textGrey'}>
        {label}
      </Label>
    </Pressable>
  );
};

const useStyles = createUseStyles(() => ({
  row: { flexDirection: 'row', gap: wp(8), paddingHorizontal: wp(20), paddingVertical: wp(12) },
  chip: {
    flexGrow: 1,
    height: nz(36),
    paddingHorizontal: wp(10),
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: nz(18),
    backgroundColor: theme.tagBg,
  },
  current: { backgroundColor: theme.dark2 },
}));
