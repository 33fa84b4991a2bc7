import type { ParamsOf } from '@/services/navigation';
import type { PinFlow } from '@/services/navigation/params';

type Params = Partial<ParamsOf<'pinRegistration'>>;

/** Six digits, and the page on which they were typed. */
export interface PinEntry {
  pin: string;
  params: Params;
  clear: () => void;
  refuse: (reason: string) => void;
  /** False once a link or a message has opened another page. */
  isHere: () => boolean;
}

/** What the PIN page does. */
export interface PinTask {
  /** Called on the sixth digit. The page shows its failure. */
  complete?: (entry: PinEntry) => unknown;
  /** Called after the failure has been shown. */
  onRefused?: (failure: unknown, params: Params) => unknown;
  /** Where "Lupa Pin?" leads. */
  onForgotten?: (params: Params) => void;
}

/** The PIN page's texts and behaviour in one mode. */
export interface PinStep extends PinTask {
  /** Without one the page has no header; "" is a header without a title. */
  header?: string;
  hasLogo?: true;
  title: string;
  text?: string;
  /** Tracks the page view. */
  track?: (origin: PinFlow['origin']) => void;
}
