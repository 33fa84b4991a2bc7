import type { ReactNode } from 'react';
import { View } from 'react-native';
import { Icon } from '@/ui/Icon';
import { Label } from '@/ui/Label';
import { Pressable } from '@/ui/Pressable';
import { createUseStyles } from '@/ui/styles';
import { theme } from '@/ui/theme';

interface SearchRowProps {
  /** The search box. */
  children: ReactNode;
  onFilter?: () => void;
  /** Marks the filter button with a dot. */
  isFiltered?: boolean;
}

/** The top of a list: its search box, and the filter button beside it. */
export const SearchRow = ({ children, onFilter, isFiltered }: SearchRowProps) => {
  const styles = useStyles();
  return (
    <View style={styles.row}>
      <View style={styles.search}>{children}</View>
      {onFilter && (
        <Pressable role="button" aria-label="Filter" onPress={onFilter} style={styles.filter}>
          <Icon name="funnel" size={16} />
          <Label medium>Filter</Label>
          {isFiltered && <View testID="filtered" style={styles.dot} />}
        </Pressable>
      )}
    </View>
  );
};

const useStyles = createUseStyles(({ wp }) => ({
  row: { flexDirection: 'row', gap: wp(8), paddingHorizontal: wp(20), paddingVertical: wp(12) },
  search: { flex: 1 },
  filter: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: wp(6),
    paddingHorizontal: wp(14),
    borderRadius: wp(10),
    backgroundColor: theme.white,
  },
  dot: {
    position: 'absolute',
    top: wp(8),
    right: wp(8),
    width: wp(8),
    height: wp(8),
    borderRadius: wp(4),
    backgroundColor: theme.mainColor,
  },
}));
