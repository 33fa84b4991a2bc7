import type { ReactNode } from 'react';
import { View } from 'react-native';
import { Icon } from '@/ui/Icon';
import { Label } from '@/ui/Label';
import { Pressable } from '@/ui/Pressable';
import { createUseStyles } from '@/ui/styles';

/** A row with its content between an icon and a control. */
export const Line = ({
  start,
  end,
  children,
}: {
  start?: ReactNode;
  end?: ReactNode;
  children: ReactNode;
}) => {
  const styles = useStyles();
  return (
    <View style={styles.line}>
      {start}
      <View style={styles.content}>{children}</View>
      {end}
    </View>
  );
};

/** Opens an explanation. */
export const InfoLine = ({ label, onPress }: { label: string; onPress: () => void }) => (
  <Pressable role="button" aria-label={label} hitSlop={12} onPress={onPress}>
    <Line start={<Icon name="info" size={18} />} end={<Icon name="chevron-right" size={18} />}>
      <Label medium>{label}</Label>
    </Line>
  </Pressable>
);

const useStyles = createUseStyles(({ wp }) => ({
  line: { flexDirection: 'row', alignItems: 'center', gap: wp(12) },
  content: { flex: 1, minWidth: 0 },
}));
