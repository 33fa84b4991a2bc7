import { Icon, type IconName } from '@/ui/Icon';
import { Label } from '@/ui/Label';
import { Pressable } from '@/ui/Pressable';
import { createUseStyles } from '@/ui/styles';
import { theme } from '@/ui/theme';

interface SelectChipProps {
  label: string;
  icon?: IconName;
  onPress: () => void;
  testID?: string;
}

/** Shows a filter's value and opens its sheet. */
export const SelectChip = ({ label, icon, ...touchable }: SelectChipProps) => (
  <Pressable {...touchable} role="button" style={useStyles().chip}>
    {icon && <Icon name={icon} size={14} color={theme.pendingTitle} />}
    <Label medium size={10}>
      {label}
    </Label>
    <Icon name="chevron-down" size={14} color={theme.pendingTitle} />
  </Pressable>
);

const useStyles = createUseStyles(({ wp }) => ({
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: wp(4),
    height: wp(34),
    paddingHorizontal: wp(9),
    borderWidth: 1,
    borderRadius: wp(17),
    borderColor: theme.borderCreateLiveColor,
  },
}));
