import type { ReactNode } from 'react';
import { View, type StyleProp, type ViewStyle } from 'react-native';
import { Icon, type IconName } from '@/ui/Icon';
import { Label } from '@/ui/Label';
import { Pressable } from '@/ui/Pressable';
import { createUseStyles } from '@/ui/styles';
import { theme } from '@/ui/theme';
import { useLayoutElement } from '@/ui/useLayoutElement';

export interface MenuItemProps {
  icon: IconName;
  title: string;
  /** Shown in bold under the title. */
  value?: string;
  description?: string;
  hasWarning?: boolean;
  /** Makes the whole row a button, with a chevron. */
  onPress?: () => void;
  /** The control of a row that isn't a button. */
  children?: ReactNode;
  /** The key under which the tour finds the row. */
  layoutName?: string;
  testID?: string;
  style?: StyleProp<ViewStyle>;
}

export const MenuItem = (props: MenuItemProps) => {
  const { icon, title, value, description, hasWarning, onPress, children, testID } = props;
  const styles = useStyles();
  const layoutElement = useLayoutElement(props.layoutName);
  const style = [styles.row, props.style];
  const content = (
    <>
      <Icon name={icon} size={22} color={theme.mainColor} />
      <View style={styles.texts}>
        <Label medium color="dark1">
          {title}
        </Label>
        {!!value && (
          <Label bold color="mainColor">
            {value}
          </Label>
        )}
        {!!description && (
          <Label size={10} line={16} color="textGrey">
            {description}
          </Label>
        )}
      </View>
      {hasWarning && (
        <View collapsable={false} role="img" aria-label="Notifikasi belum diizinkan">
          <Icon name="circle-alert" size={16} color={theme.red1} />
        </View>
      )}
    </>
  );
  if (!onPress)
    return (
      <View style={style}>
        {content}
        {children}
      </View>
    );
  return (
    <Pressable
      {...layoutElement}
      role="button"
      testID={testID}
      onPress={() => onPress()}
      style={({ pressed }) => [style, pressed && styles.pressed]}
    >
      {content}
      <View style={styles.chevron}>
        <Icon name="chevron-right" size={24} color={theme.grey1} />
      </View>
    </Pressable>
  );
};

/** A row that stands alone, as a card. */
export const MenuCard = (props: MenuItemProps) => <MenuItem {...props} style={useStyles().card} />;

const useStyles = createUseStyles(({ wp }) => ({
  row: { flexDirection: 'row', alignItems: 'center', gap: wp(12), minHeight: wp(52), paddingVertical: wp(8) },
  pressed: { opacity: 0.6 },
  texts: { flex: 1 },
  /** Makes up for the icon's empty margin, so that the chevron ends where the dividing lines do. */
  chevron: { marginRight: -wp(8) },
  card: {
    minHeight: wp(56),
    marginTop: wp(12),
    paddingVertical: wp(12),
    paddingHorizontal: wp(15),
    borderRadius: wp(8),
    backgroundColor: theme.white,
    boxShadow: '0 1px 3px rgba(37, 48, 60, 0.2)',
  },
}));
