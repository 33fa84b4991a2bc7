import { View } from 'react-native';
import type { ChartTool } from '@/model/chart';
import { Icon, type IconName } from '@/ui/Icon';
import { SvgImage } from '@/ui/images/SvgImage';
import { Pressable } from '@/ui/Pressable';
import { createUseStyles } from '@/ui/styles';
import { theme } from '@/ui/theme';
import { ChartLabel } from '../ChartLabel';
import { usePalette } from '../palette';

/** `glyph` is an icon of the app, `icon` the address of a picture. */
export type Choice = ChartTool & { glyph?: IconName };

interface ChoiceItemProps {
  item: Choice;
  isChecked?: boolean;
  isFavorite?: boolean;
  /** Adds the star. */
  onStar?: () => void;
  onPress: () => void;
}

/** A row of a menu over the chart. */
export const ChoiceItem = ({ item, isChecked, isFavorite, onStar, onPress }: ChoiceItemProps) => {
  const styles = useStyles();
  const { label, muted } = usePalette();
  return (
    <View style={styles.row}>
      <Pressable
        role="button"
        aria-current={isChecked}
        onPress={onPress}
        style={({ pressed }) => [styles.choice, pressed && styles.pressed]}
      >
        {item.glyph && <Icon name={item.glyph} fontSize={20} color={label} />}
        {!!item.icon && <SvgImage fullUri={item.icon} {...styles.logo} />}
        <ChartLabel medium={isChecked} size={13} tone="title" style={styles.title}>
          {item.title}
        </ChartLabel>
        {isChecked && <Icon name="check" fontSize={20} color={theme.mainColor} />}
      </Pressable>
      {onStar && (
        <Pressable
          role="checkbox"
          aria-label={`Favorit ${item.title}`}
          aria-checked={isFavorite}
          onPress={onStar}
          style={styles.star}
        >
          <Icon name="star" fontSize={18} filled={isFavorite} color={isFavorite ? theme.inComplete : muted} />
        </Pressable>
      )}
    </View>
  );
};

const useStyles = createUseStyles(({ nz, wp }) => ({
  row: { flexDirection: 'row' },
  choice: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: wp(12), minHeight: nz(47) },
  pressed: { opacity: 0.6 },
  logo: { width: nz(24), height: nz(24) },
  title: { flex: 1 },
  star: { alignItems: 'flex-end', justifyContent: 'center', width: wp(44), paddingRight: wp(2) },
}));
