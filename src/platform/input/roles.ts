import { Platform, type AccessibilityRole, type PressableProps, type Role } from 'react-native';

/** React Native ignores these roles on iOS. The ones on the right are the nearest that work there. */
const IOS_ROLES: Partial<Record<Role, AccessibilityRole>> = {
  slider: 'adjustable',
  tab: 'button',
  tablist: 'tabbar',
};

export const roleProps = (role: Role | undefined): { role?: Role; accessibilityRole?: AccessibilityRole } => {
  const accessibilityRole = Platform.OS === 'ios' && role && IOS_ROLES[role];
  return accessibilityRole ? { role: undefined, accessibilityRole } : { role };
};

/** Props that describe a control to screen readers. React Native doesn't know `aria-current`. */
export const controlProps = (props: PressableProps & { 'aria-current'?: boolean }): PressableProps => ({
  ...roleProps(props.role),
  'aria-selected': props['aria-selected'] ?? props['aria-current'],
});
