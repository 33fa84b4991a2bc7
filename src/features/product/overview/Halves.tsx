import { Children, type ReactNode } from 'react';
import { View } from 'react-native';
import { createUseStyles } from '@/ui/styles';
import { theme } from '@/ui/theme';

interface HalvesProps {
  /** Stands above both halves. */
  title?: ReactNode;
  children: ReactNode;
}

/** One or two columns under a horizontal line, with a vertical line between them. */
export const Halves = ({ title, children }: HalvesProps) => {
  const styles = useStyles();
  return (
    <View style={styles.block}>
      {title}
      <View style={styles.row}>
        {Children.toArray(children).map((half, index) => (
          <View key={index} style={[styles.half, index > 0 && styles.right]}>
            {half}
          </View>
        ))}
      </View>
    </View>
  );
};

const useStyles = createUseStyles(({ wp }) => ({
  block: { gap: wp(10), paddingVertical: wp(12), borderTopWidth: 1, borderColor: theme.borderLine },
  row: { flexDirection: 'row' },
  half: { flex: 1, gap: wp(2) },
  right: { paddingLeft: wp(14), borderLeftWidth: 1, borderColor: theme.borderLine },
}));
