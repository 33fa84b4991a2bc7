import Bell from 'lucide-react-native/icons/bell';
import Bot from 'lucide-react-native/icons/bot';
import CalendarDays from 'lucide-react-native/icons/calendar-days';
import Check from 'lucide-react-native/icons/check';
import ChevronDown from 'lucide-react-native/icons/chevron-down';
import ChevronLeft from 'lucide-react-native/icons/chevron-left';
import ChevronRight from 'lucide-react-native/icons/chevron-right';
import ChevronUp from 'lucide-react-native/icons/chevron-up';
import CircleCheck from 'lucide-react-native/icons/circle-check';
import CircleQuestionMark from 'lucide-react-native/icons/circle-question-mark';
import CircleX from 'lucide-react-native/icons/circle-x';
import Delete from 'lucide-react-native/icons/delete';
import Eye from 'lucide-react-native/icons/eye';
import EyeOff from 'lucide-react-native/icons/eye-off';
import FingerprintPattern from 'lucide-react-native/icons/fingerprint-pattern';
import Heart from 'lucide-react-native/icons/heart';
import ImagePlus from 'lucide-react-native/icons/image-plus';
import Info from 'lucide-react-native/icons/info';
import MessageCircle from 'lucide-react-native/icons/message-circle';
import MessageSquareText from 'lucide-react-native/icons/message-square-text';
import MoveHorizontal from 'lucide-react-native/icons/move-horizontal';
import Pencil from 'lucide-react-native/icons/pencil';
import Plus from 'lucide-react-native/icons/plus';
import ScanFace from 'lucide-react-native/icons/scan-face';
import Search from 'lucide-react-native/icons/search';
import TrendingDown from 'lucide-react-native/icons/trending-down';
import TrendingUp from 'lucide-react-native/icons/trending-up';
import UserRound from 'lucide-react-native/icons/user-round';
import X from 'lucide-react-native/icons/x';
import type { ColorValue } from 'react-native';
import { wp } from './sizes';
import { theme } from './theme';

/** Under lucide's own names. Each is imported by itself, so that no other is downloaded. */
const icons = {
  bell: Bell,
  bot: Bot,
  'calendar-days': CalendarDays,
  check: Check,
  'chevron-down': ChevronDown,
  'chevron-left': ChevronLeft,
  'chevron-right': ChevronRight,
  'chevron-up': ChevronUp,
  'circle-check': CircleCheck,
  'circle-question-mark': CircleQuestionMark,
  'circle-x': CircleX,
  delete: Delete,
  eye: Eye,
  'eye-off': EyeOff,
  'fingerprint-pattern': FingerprintPattern,
  heart: Heart,
  'image-plus': ImagePlus,
  info: Info,
  'message-circle': MessageCircle,
  'message-square-text': MessageSquareText,
  'move-horizontal': MoveHorizontal,
  pencil: Pencil,
  plus: Plus,
  'scan-face': ScanFace,
  search: Search,
  'trending-down': TrendingDown,
  'trending-up': TrendingUp,
  'user-round': UserRound,
  x: X,
};

export type IconName = keyof typeof icons;

interface IconProps {
  name: IconName;
  size?: number;
  color?: ColorValue;
  filled?: boolean;
}

export const Icon = ({ name, size = wp(20), color = theme.dark2, filled }: IconProps) => {
  const Glyph = icons[name];
  return <Glyph size={size} color={color as string} fill={filled ? (color as string) : 'none'} />;
};
