import type { ReactNode } from 'react';
import { View, type StyleProp, type ViewStyle } from 'react-native';
import { Card } from './Card';
import { Icon } from './Icon';
import { Label } from './Label';
import { Pressable } from './Pressable';
import { createUseStyles } from './styles';

interface CollapseProps {
  title: string;
  /** Whether the card is open, in spite of the name. The caller decides, so it can keep one of many open. */
  isCollapse?: boolean;
  onPress?: () => void;
  children?: ReactNode;
  styleBody?: StyleProp<ViewStyle>;
}

/** A card whose title opens and closes it. */
export const Collapse = ({ title, isCollapse = false, onPress, children, styleBody }: CollapseProps) => {
  const styles = useStyles();
  return (
    <Card style={styles.card}>
      <Pressable role="button" aria-expanded={isCollapse} onPress={() => onPress?.()} style={styles.header}>
        <Label bold size={14} style={styles.title}>
          {title}
        </Label>
        <Icon name={isCollapse ? 'chevron-up' : 'chevron-down'} />
      </Pressable>
      {isCollapse && <View style={styleBody}>{children}</View>}
    </Card>
  );
};

const useStyles = createUseStyles(({ wp }) => ({
  card: { marginTop: wp(10), paddingHorizontal: wp(15) },
  header: { flexDirection: 'row', alignItems: 'center', gap: wp(8) },
  title: { flex: 1, marginVertical: wp(15) },
}));
