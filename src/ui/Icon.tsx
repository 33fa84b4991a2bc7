import { __iconNode as ArrowDown } from 'lucide-react-native/icons/arrow-down';
import { __iconNode as ArrowLeftRight } from 'lucide-react-native/icons/arrow-left-right';
import { __iconNode as ArrowRight } from 'lucide-react-native/icons/arrow-right';
import { __iconNode as ArrowUp } from 'lucide-react-native/icons/arrow-up';
import { __iconNode as BanknoteArrowDown } from 'lucide-react-native/icons/banknote-arrow-down';
import { __iconNode as BanknoteArrowUp } from 'lucide-react-native/icons/banknote-arrow-up';
import { __iconNode as Bell } from 'lucide-react-native/icons/bell';
import { __iconNode as Bird } from 'lucide-react-native/icons/bird';
import { __iconNode as BookUser } from 'lucide-react-native/icons/book-user';
import { __iconNode as Bot } from 'lucide-react-native/icons/bot';
import { __iconNode as CalendarDays } from 'lucide-react-native/icons/calendar-days';
import { __iconNode as Camera } from 'lucide-react-native/icons/camera';
import { __iconNode as ChartArea } from 'lucide-react-native/icons/chart-area';
import { __iconNode as ChartCandlestick } from 'lucide-react-native/icons/chart-candlestick';
import { __iconNode as ChartColumnStacked } from 'lucide-react-native/icons/chart-column-stacked';
import { __iconNode as ChartLine } from 'lucide-react-native/icons/chart-line';
import { __iconNode as ChartNoAxesColumn } from 'lucide-react-native/icons/chart-no-axes-column';
import { __iconNode as ChartNoAxesCombined } from 'lucide-react-native/icons/chart-no-axes-combined';
import { __iconNode as ChartPie } from 'lucide-react-native/icons/chart-pie';
import { __iconNode as Check } from 'lucide-react-native/icons/check';
import { __iconNode as ChevronDown } from 'lucide-react-native/icons/chevron-down';
import { __iconNode as ChevronLeft } from 'lucide-react-native/icons/chevron-left';
import { __iconNode as ChevronRight } from 'lucide-react-native/icons/chevron-right';
import { __iconNode as ChevronUp } from 'lucide-react-native/icons/chevron-up';
import { __iconNode as CircleAlert } from 'lucide-react-native/icons/circle-exclamation-point';
import { __iconNode as CircleCheck } from 'lucide-react-native/icons/circle-check';
import { __iconNode as CircleMinus } from 'lucide-react-native/icons/circle-minus';
import { __iconNode as CirclePlay } from 'lucide-react-native/icons/circle-play';
import { __iconNode as CircleQuestionMark } from 'lucide-react-native/icons/circle-question-mark';
import { __iconNode as CircleX } from 'lucide-react-native/icons/circle-x';
import { __iconNode as Clock } from 'lucide-react-native/icons/clock';
import { __iconNode as Crown } from 'lucide-react-native/icons/crown';
import { __iconNode as Copy } from 'lucide-react-native/icons/copy';
import { __iconNode as Delete } from 'lucide-react-native/icons/delete';
import { __iconNode as Download } from 'lucide-react-native/icons/download';
import { __iconNode as EllipsisVertical } from 'lucide-react-native/icons/ellipsis-vertical';
import { __iconNode as Eye } from 'lucide-react-native/icons/eye';
import { __iconNode as EyeOff } from 'lucide-react-native/icons/eye-off';
import { __iconNode as FileText } from 'lucide-react-native/icons/file-text';
import { __iconNode as FingerprintPattern } from 'lucide-react-native/icons/fingerprint-pattern';
import { __iconNode as Flame } from 'lucide-react-native/icons/flame';
import { __iconNode as Funnel } from 'lucide-react-native/icons/funnel';
import { __iconNode as Gift } from 'lucide-react-native/icons/gift';
import { __iconNode as GraduationCap } from 'lucide-react-native/icons/graduation-cap';
import { __iconNode as Headset } from 'lucide-react-native/icons/headset';
import { __iconNode as Heart } from 'lucide-react-native/icons/heart';
import { __iconNode as IdCard } from 'lucide-react-native/icons/id-card';
import { __iconNode as ImagePlus } from 'lucide-react-native/icons/image-plus';
import { __iconNode as Info } from 'lucide-react-native/icons/info';
import { __iconNode as KeyRound } from 'lucide-react-native/icons/key-round';
import { __iconNode as Landmark } from 'lucide-react-native/icons/landmark';
import { __iconNode as Layers } from 'lucide-react-native/icons/layers';
import { __iconNode as LayoutGrid } from 'lucide-react-native/icons/layout-grid';
import { __iconNode as Lightbulb } from 'lucide-react-native/icons/lightbulb';
import { __iconNode as LockKeyhole } from 'lucide-react-native/icons/lock-keyhole';
import { __iconNode as LogOut } from 'lucide-react-native/icons/log-out';
import { __iconNode as Mail } from 'lucide-react-native/icons/mail';
import { __iconNode as MapPin } from 'lucide-react-native/icons/map-pin';
import { __iconNode as MessageCircle } from 'lucide-react-native/icons/message-circle';
import { __iconNode as MessageSquareText } from 'lucide-react-native/icons/message-square-text';
import { __iconNode as Moon } from 'lucide-react-native/icons/moon';
import { __iconNode as Minus } from 'lucide-react-native/icons/minus';
import { __iconNode as MoveHorizontal } from 'lucide-react-native/icons/move-horizontal';
import { __iconNode as Newspaper } from 'lucide-react-native/icons/newspaper';
import { __iconNode as Paperclip } from 'lucide-react-native/icons/paperclip';
import { __iconNode as Pencil } from 'lucide-react-native/icons/pencil';
import { __iconNode as PencilRuler } from 'lucide-react-native/icons/pencil-ruler';
import { __iconNode as Play } from 'lucide-react-native/icons/play';
import { __iconNode as Plus } from 'lucide-react-native/icons/plus';
import { __iconNode as RadioTower } from 'lucide-react-native/icons/radio-tower';
import { __iconNode as RefreshCw } from 'lucide-react-native/icons/refresh-cw';
import { __iconNode as RotateCcw } from 'lucide-react-native/icons/rotate-ccw';
import { __iconNode as RotateCcwClock } from 'lucide-react-native/icons/rotate-ccw-clock';
import { __iconNode as RotateCwSquare } from 'lucide-react-native/icons/rotate-cw-square';
import { __iconNode as ScanFace } from 'lucide-react-native/icons/scan-face';
import { __iconNode as ScanLine } from 'lucide-react-native/icons/scan-line';
import { __iconNode as Search } from 'lucide-react-native/icons/search';
import { __iconNode as Settings } from 'lucide-react-native/icons/settings';
import { __iconNode as Share2 } from 'lucide-react-native/icons/share-2';
import { __iconNode as SquareFunction } from 'lucide-react-native/icons/square-function';
import { __iconNode as Star } from 'lucide-react-native/icons/star';
import { __iconNode as Sun } from 'lucide-react-native/icons/sun';
import { __iconNode as Target } from 'lucide-react-native/icons/target';
import { __iconNode as ThumbsUp } from 'lucide-react-native/icons/thumbs-up';
import { __iconNode as Ticket } from 'lucide-react-native/icons/ticket';
import { __iconNode as Trash } from 'lucide-react-native/icons/trash';
import { __iconNode as Sparkles } from 'lucide-react-native/icons/sparkles';
import { __iconNode as TrendingDown } from 'lucide-react-native/icons/trending-down';
import { __iconNode as TrendingUp } from 'lucide-react-native/icons/trending-up';
import { __iconNode as UserRound } from 'lucide-react-native/icons/user-round';
import { __iconNode as UsersRound } from 'lucide-react-native/icons/users-round';
import { __iconNode as Wallet } from 'lucide-react-native/icons/wallet';
import { __iconNode as WalletCards } from 'lucide-react-native/icons/wallet-cards';
import { __iconNode as X } from 'lucide-react-native/icons/x';
import { __iconNode as Zap } from 'lucide-react-native/icons/zap';
import { createElement, type ElementType } from 'react';
import type { ColorValue } from 'react-native';
import { Circle, Ellipse, Line, Path, Polygon, Polyline, Rect, Svg } from '@/platform/views/Svg';
import { useSizes } from './sizes';
import { theme } from './theme';

/** Named as in lucide. Each is imported by itself, so that unused ones aren't downloaded. */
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

export interface IconProps {
  name: IconName;
  /** In design units. */
  size?: number;
  /** Replaces `size` for an icon that scales with the frame as fonts do. */
  fontSize?: number;
  color?: ColorValue;
  filled?: boolean;
}

const SHAPES: Record<string, ElementType> = {
  circle: Circle,
  ellipse: Ellipse,
  line: Line,
  path: Path,
  polygon: Polygon,
  polyline: Polyline,
  rect: Rect,
};

const STROKE = { strokeWidth: 2, strokeLinecap: 'round', strokeLinejoin: 'round' };

/** Draws lucide's shapes itself: lucide's own components convert every attribute on each render. */
export const Icon = ({ name, size = 20, fontSize, color = theme.dark2, filled }: IconProps) => {
  const { nz, sp } = useSizes();
  const side = fontSize ? nz(fontSize) : sp(size);
  const pen = { ...STROKE, stroke: color, fill: filled ? color : 'none' };
  return (
    <Svg aria-hidden viewBox="0 0 24 24" width={side} height={side}>
      {icons[name].map(([tag, shape]) => createElement(SHAPES[tag]!, { ...pen, ...shape }))}
    </Svg>
  );
};
