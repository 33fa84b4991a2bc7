import type { Role } from 'react-native';

export const roleProps = (role: Role) => ({ role });

export const controlProps = (_props: unknown) => ({});
