import { Platform, type AccessibilityRole, type PressableProps, type Role } from 'react-native';

/** React Native's iOS passes these roles over in silence, and has others for them. */
const IOS_ROLES: Partial<Record<Role, AccessibilityRole>> = {
  slider: 'adjustable',
  tab: 'button',
  tablist: 'tabbar',
};

export const roleProps = (role: Role | undefined): { role?: Role; accessibilityRole?: AccessibilityRole } => {
  const accessibilityRole = Platform.OS === 'ios' && role && IOS_ROLES[role];
  return accessibilityRole ? { role: undefined, accessibilityRole } : { role };
};

/** What a control says of itself. React Native knows no `aria-current`. */
export const controlProps = (props: PressableProps & { 'aria-current'?: boolean }): PressableProps => ({
  ...roleProps(props.role),
  'aria-selected': props['aria-selected'] ?? props['aria-current'],
});
