import ArrowDown from 'lucide-react-native/icons/arrow-down';
import ArrowLeftRight from 'lucide-react-native/icons/arrow-left-right';
import ArrowRight from 'lucide-react-native/icons/arrow-right';
import ArrowUp from 'lucide-react-native/icons/arrow-up';
import BanknoteArrowDown from 'lucide-react-native/icons/banknote-arrow-down';
import BanknoteArrowUp from 'lucide-react-native/icons/banknote-arrow-up';
import Bell from 'lucide-react-native/icons/bell';
import Bird from 'lucide-react-native/icons/bird';
import BookUser from 'lucide-react-native/icons/book-user';
import Bot from 'lucide-react-native/icons/bot';
import CalendarDays from 'lucide-react-native/icons/calendar-days';
import Camera from 'lucide-react-native/icons/camera';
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
import CircleAlert from 'lucide-react-native/icons/circle-alert';
import CircleCheck from 'lucide-react-native/icons/circle-check';
import CircleMinus from 'lucide-react-native/icons/circle-minus';
import CirclePlay from 'lucide-react-native/icons/circle-play';
import CircleQuestionMark from 'lucide-react-native/icons/circle-question-mark';
import CircleX from 'lucide-react-native/icons/circle-x';
import Clock from 'lucide-react-native/icons/clock';
import Crown from 'lucide-react-native/icons/crown';
import Copy from 'lucide-react-native/icons/copy';
import Delete from 'lucide-react-native/icons/delete';
import Download from 'lucide-react-native/icons/download';
import EllipsisVertical from 'lucide-react-native/icons/ellipsis-vertical';
import Eye from 'lucide-react-native/icons/eye';
import EyeOff from 'lucide-react-native/icons/eye-off';
import FileText from 'lucide-react-native/icons/file-text';
import FingerprintPattern from 'lucide-react-native/icons/fingerprint-pattern';
import Flame from 'lucide-react-native/icons/flame';
import Funnel from 'lucide-react-native/icons/funnel';
import Gift from 'lucide-react-native/icons/gift';
import GraduationCap from 'lucide-react-native/icons/graduation-cap';
import Headset from 'lucide-react-native/icons/headset';
import Heart from 'lucide-react-native/icons/heart';
import IdCard from 'lucide-react-native/icons/id-card';
import ImagePlus from 'lucide-react-native/icons/image-plus';
import Info from 'lucide-react-native/icons/info';
import KeyRound from 'lucide-react-native/icons/key-round';
import Landmark from 'lucide-react-native/icons/landmark';
import Layers from 'lucide-react-native/icons/layers';
import LayoutGrid from 'lucide-react-native/icons/layout-grid';
import Lightbulb from 'lucide-react-native/icons/lightbulb';
import LockKeyhole from 'lucide-react-native/icons/lock-keyhole';
import LogOut from 'lucide-react-native/icons/log-out';
import Mail from 'lucide-react-native/icons/mail';
import MapPin from 'lucide-react-native/icons/map-pin';
import MessageCircle from 'lucide-react-native/icons/message-circle';
import MessageSquareText from 'lucide-react-native/icons/message-square-text';
import Moon from 'lucide-react-native/icons/moon';
import Minus from 'lucide-react-native/icons/minus';
import MoveHorizontal from 'lucide-react-native/icons/move-horizontal';
import Newspaper from 'lucide-react-native/icons/newspaper';
import Paperclip from 'lucide-react-native/icons/paperclip';
import Pencil from 'lucide-react-native/icons/pencil';
import PencilRuler from 'lucide-react-native/icons/pencil-ruler';
import Play from 'lucide-react-native/icons/play';
import Plus from 'lucide-react-native/icons/plus';
import RadioTower from 'lucide-react-native/icons/radio-tower';
import RefreshCw from 'lucide-react-native/icons/refresh-cw';
import RotateCcw from 'lucide-react-native/icons/rotate-ccw';
import RotateCcwClock from 'lucide-react-native/icons/rotate-ccw-clock';
import RotateCwSquare from 'lucide-react-native/icons/rotate-cw-square';
import ScanFace from 'lucide-react-native/icons/scan-face';
import ScanLine from 'lucide-react-native/icons/scan-line';
import Search from 'lucide-react-native/icons/search';
import Settings from 'lucide-react-native/icons/settings';
import Share2 from 'lucide-react-native/icons/share-2';
import SquareFunction from 'lucide-react-native/icons/square-function';
import Star from 'lucide-react-native/icons/star';
import Sun from 'lucide-react-native/icons/sun';
import Target from 'lucide-react-native/icons/target';
import ThumbsUp from 'lucide-react-native/icons/thumbs-up';
import Ticket from 'lucide-react-native/icons/ticket';
import Trash from 'lucide-react-native/icons/trash';
import Sparkles from 'lucide-react-native/icons/sparkles';
import TrendingDown from 'lucide-react-native/icons/trending-down';
import TrendingUp from 'lucide-react-native/icons/trending-up';
import UserRound from 'lucide-react-native/icons/user-round';
import UsersRound from 'lucide-react-native/icons/users-round';
import Wallet from 'lucide-react-native/icons/wallet';
import WalletCards from 'lucide-react-native/icons/wallet-cards';
import X from 'lucide-react-native/icons/x';
import Zap from 'lucide-react-native/icons/zap';
import type { ColorValue } from 'react-native';
import { sp } from './sizes';
import { theme } from './theme';

/** Under lucide's own names. Each is imported by itself, so that no other is downloaded. */
const icons = {
  'arrow-down': ArrowDown,
  'arrow-left-right': ArrowLeftRight,
  'arrow-right': ArrowRight,
  'arrow-up': ArrowUp,
  'banknote-arrow-down': BanknoteArrowDown,
  'banknote-arrow-up': BanknoteArrowUp,
  bell: Bell,
  bird: Bird,
  'book-user': BookUser,
  bot: Bot,
  'calendar-days': CalendarDays,
  camera: Camera,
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
  'circle-alert': CircleAlert,
  'circle-check': CircleCheck,
  'circle-minus': CircleMinus,
  'circle-play': CirclePlay,
  'circle-question-mark': CircleQuestionMark,
  'circle-x': CircleX,
  clock: Clock,
  crown: Crown,
  copy: Copy,
  delete: Delete,
  download: Download,
  'ellipsis-vertical': EllipsisVertical,
  eye: Eye,
  'eye-off': EyeOff,
  'file-text': FileText,
  'fingerprint-pattern': FingerprintPattern,
  flame: Flame,
  funnel: Funnel,
  gift: Gift,
  'graduation-cap': GraduationCap,
  headset: Headset,
  heart: Heart,
  'id-card': IdCard,
  'image-plus': ImagePlus,
  info: Info,
  'key-round': KeyRound,
  landmark: Landmark,
  layers: Layers,
  'layout-grid': LayoutGrid,
  lightbulb: Lightbulb,
  'lock-keyhole': LockKeyhole,
  'log-out': LogOut,
  mail: Mail,
  'map-pin': MapPin,
  'message-circle': MessageCircle,
  'message-square-text': MessageSquareText,
  moon: Moon,
  minus: Minus,
  'move-horizontal': MoveHorizontal,
  newspaper: Newspaper,
  paperclip: Paperclip,
  pencil: Pencil,
  'pencil-ruler': PencilRuler,
  play: Play,
  plus: Plus,
  'radio-tower': RadioTower,
  'refresh-cw': RefreshCw,
  'rotate-ccw': RotateCcw,
  'rotate-ccw-clock': RotateCcwClock,
  'rotate-cw-square': RotateCwSquare,
  'scan-face': ScanFace,
  'scan-line': ScanLine,
  search: Search,
  settings: Settings,
  'share-2': Share2,
  'square-function': SquareFunction,
  star: Star,
  sun: Sun,
  target: Target,
  'thumbs-up': ThumbsUp,
  ticket: Ticket,
  trash: Trash,
  sparkles: Sparkles,
  'trending-down': TrendingDown,
  'trending-up': TrendingUp,
  'user-round': UserRound,
  'users-round': UsersRound,
  wallet: Wallet,
  'wallet-cards': WalletCards,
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

export const Icon = ({ name, size = sp(20), color = theme.dark2, filled }: IconProps) => {
  const Glyph = icons[name];
  return <Glyph size={size} color={color as string} fill={filled ? (color as string) : 'none'} />;
};
