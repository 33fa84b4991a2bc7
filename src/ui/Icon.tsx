import ArrowDown from 'lucide-react-native/icons/arrow-down';
import ArrowRight from 'lucide-react-native/icons/arrow-right';
import ArrowUp from 'lucide-react-native/icons/arrow-up';
import Bell from 'lucide-react-native/icons/bell';
import Bot from 'lucide-react-native/icons/bot';
import CalendarDays from 'lucide-react-native/icons/calendar-days';
import ChartArea from 'lucide-react-native/icons/chart-area';
import ChartCandlestick from 'lucide-react-native/icons/chart-candlestick';
import ChartColumnStacked from 'lucide-react-native/icons/chart-column-stacked';
import ChartLine from 'lucide-react-native/icons/chart-line';
import ChartNoAxesColumn from 'lucide-react-native/icons/chart-no-axes-column';
import ChartNoAxesCombined from 'lucide-react-native/icons/chart-no-axes-combined';
import ChartPie from 'lucide-react-native/icons/chart-pie';
import Check from 'lucide-react-native/icons/check';
import ChevronDown from 'lucide-react-native/icons/chevron-down';
import ChevronLeft from 'lucide-react-native/icons/chevron-left';
import ChevronRight from 'lucide-react-native/icons/chevron-right';
import ChevronUp from 'lucide-react-native/icons/chevron-up';
import CircleCheck from 'lucide-react-native/icons/circle-check';
import CircleMinus from 'lucide-react-native/icons/circle-minus';
import CircleQuestionMark from 'lucide-react-native/icons/circle-question-mark';
import CircleX from 'lucide-react-native/icons/circle-x';
import Clock from 'lucide-react-native/icons/clock';
import Crown from 'lucide-react-native/icons/crown';
import Delete from 'lucide-react-native/icons/delete';
import Download from 'lucide-react-native/icons/download';
import Eye from 'lucide-react-native/icons/eye';
import EyeOff from 'lucide-react-native/icons/eye-off';
import FingerprintPattern from 'lucide-react-native/icons/fingerprint-pattern';
import Flame from 'lucide-react-native/icons/flame';
import Gift from 'lucide-react-native/icons/gift';
import GraduationCap from 'lucide-react-native/icons/graduation-cap';
import Heart from 'lucide-react-native/icons/heart';
import ImagePlus from 'lucide-react-native/icons/image-plus';
import Info from 'lucide-react-native/icons/info';
import Layers from 'lucide-react-native/icons/layers';
import LayoutGrid from 'lucide-react-native/icons/layout-grid';
import Lightbulb from 'lucide-react-native/icons/lightbulb';
import MessageCircle from 'lucide-react-native/icons/message-circle';
import MessageSquareText from 'lucide-react-native/icons/message-square-text';
import Moon from 'lucide-react-native/icons/moon';
import Minus from 'lucide-react-native/icons/minus';
import MoveHorizontal from 'lucide-react-native/icons/move-horizontal';
import Newspaper from 'lucide-react-native/icons/newspaper';
import Pencil from 'lucide-react-native/icons/pencil';
import PencilRuler from 'lucide-react-native/icons/pencil-ruler';
import Plus from 'lucide-react-native/icons/plus';
import RadioTower from 'lucide-react-native/icons/radio-tower';
import RefreshCw from 'lucide-react-native/icons/refresh-cw';
import ScanFace from 'lucide-react-native/icons/scan-face';
import ScanLine from 'lucide-react-native/icons/scan-line';
import Search from 'lucide-react-native/icons/search';
import Settings from 'lucide-react-native/icons/settings';
import Share2 from 'lucide-react-native/icons/share-2';
import SquareFunction from 'lucide-react-native/icons/square-function';
import Star from 'lucide-react-native/icons/star';
import Sun from 'lucide-react-native/icons/sun';
import Target from 'lucide-react-native/icons/target';
import Trash from 'lucide-react-native/icons/trash';
import TrendingDown from 'lucide-react-native/icons/trending-down';
import TrendingUp from 'lucide-react-native/icons/trending-up';
import UserRound from 'lucide-react-native/icons/user-round';
import Wallet from 'lucide-react-native/icons/wallet';
import X from 'lucide-react-native/icons/x';
import Zap from 'lucide-react-native/icons/zap';
import type { ColorValue } from 'react-native';
import { wp } from './sizes';
import { theme } from './theme';

/** Under lucide's own names. Each is imported by itself, so that no other is downloaded. */
const icons = {
  'arrow-down': ArrowDown,
  'arrow-right': ArrowRight,
  'arrow-up': ArrowUp,
  bell: Bell,
  bot: Bot,
  'calendar-days': CalendarDays,
  'chart-area': ChartArea,
  'chart-candlestick': ChartCandlestick,
  'chart-column-stacked': ChartColumnStacked,
  'chart-line': ChartLine,
  'chart-no-axes-column': ChartNoAxesColumn,
  'chart-no-axes-combined': ChartNoAxesCombined,
  'chart-pie': ChartPie,
  check: Check,
  'chevron-down': ChevronDown,
  'chevron-left': ChevronLeft,
  'chevron-right': ChevronRight,
  'chevron-up': ChevronUp,
  'circle-check': CircleCheck,
  'circle-minus': CircleMinus,
  'circle-question-mark': CircleQuestionMark,
  'circle-x': CircleX,
  clock: Clock,
  crown: Crown,
  delete: Delete,
  download: Download,
  eye: Eye,
  'eye-off': EyeOff,
  'fingerprint-pattern': FingerprintPattern,
  flame: Flame,
  gift: Gift,
  'graduation-cap': GraduationCap,
  heart: Heart,
  'image-plus': ImagePlus,
  info: Info,
  layers: Layers,
  'layout-grid': LayoutGrid,
  lightbulb: Lightbulb,
  'message-circle': MessageCircle,
  'message-square-text': MessageSquareText,
  moon: Moon,
  minus: Minus,
  'move-horizontal': MoveHorizontal,
  newspaper: Newspaper,
  pencil: Pencil,
  'pencil-ruler': PencilRuler,
  plus: Plus,
  'radio-tower': RadioTower,
  'refresh-cw': RefreshCw,
  'scan-face': ScanFace,
  'scan-line': ScanLine,
  search: Search,
  settings: Settings,
  'share-2': Share2,
  'square-function': SquareFunction,
  star: Star,
  sun: Sun,
  target: Target,
  trash: Trash,
  'trending-down': TrendingDown,
  'trending-up': TrendingUp,
  'user-round': UserRound,
  wallet: Wallet,
  x: X,
  zap: Zap,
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
