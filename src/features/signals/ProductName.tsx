import type { ReactNode } from 'react';
import { View } from 'react-native';
import { SvgImage } from '@/ui/images/SvgImage';
import { Label } from '@/ui/Label';
import { createUseStyles } from '@/ui/styles';
import type { ThemeColor } from '@/ui/theme';

interface ProductNameProps {
  image?: string;
  name?: string;
  color?: ThemeColor;
  /** The line under the name. */
  children: ReactNode;
}

/** A product's logo beside two lines. It takes the free width of its row. */
export const ProductName = ({ image, name, color, children }: ProductNameProps) => {
  const styles = useStyles();
  return (
    <View style={styles.row}>
      <View style={styles.logo}>
        <SvgImage fullUri={image} style={styles.logo} />
      </View>
      <View style={styles.lines}>
        <Label bold tight size={11} numberOfLines={1} color={color}>
          {name || '-'}
        </Label>
        {children}
      </View>
    </View>
  );
};

const useStyles = createUseStyles(({ wp }) => ({
  row: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: wp(6) },
  logo: { width: wp(38), height: wp(30) },
  lines: { flex: 1 },
}));
