import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { Pressable } from '@/ui/Pressable';

interface ToggleLabelProps {
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** A label that toggles the control beside it. Keyboards and screen readers use the control itself. */
export const ToggleLabel = ({ onPress, ...view }: ToggleLabelProps) => (
  <Pressable {...view} accessible={false} tabIndex={-1} onPress={() => onPress()} />
);
