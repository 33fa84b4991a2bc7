import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { Pressable } from '@/ui/Pressable';

interface ToggleLabelProps {
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** Words that press the box or the circle beside them. Screen readers and the keyboard reach that itself. */
export const ToggleLabel = ({ onPress, ...view }: ToggleLabelProps) => (
  <Pressable {...view} accessible={false} tabIndex={-1} onPress={() => onPress()} />
);
