import Bell from 'lucide-react-native/icons/bell';
import ChevronDown from 'lucide-react-native/icons/chevron-down';
import ChevronLeft from 'lucide-react-native/icons/chevron-left';
import ChevronRight from 'lucide-react-native/icons/chevron-right';
import ChevronUp from 'lucide-react-native/icons/chevron-up';
import CircleCheck from 'lucide-react-native/icons/circle-check';
import CircleX from 'lucide-react-native/icons/circle-x';
import Info from 'lucide-react-native/icons/info';
import X from 'lucide-react-native/icons/x';
import type { ColorValue } from 'react-native';
import { wp } from './sizes';
import { theme } from './theme';

/** Under lucide's own names. Each is imported by itself, so that no other is downloaded. */
const icons = {
  bell: Bell,
  'chevron-down': ChevronDown,
  'chevron-left': ChevronLeft,
  'chevron-right': ChevronRight,
  'chevron-up': ChevronUp,
  'circle-check': CircleCheck,
  'circle-x': CircleX,
  info: Info,
  x: X,
};

export type IconName = keyof typeof icons;

interface IconProps {
  name: IconName;
  size?: number;
  color?: ColorValue;
}

export const Icon = ({ name, size = wp(20), color = theme.dark2 }: IconProps) => {
  const Glyph = icons[name];
  return <Glyph size={size} color={color as string} />;
};
