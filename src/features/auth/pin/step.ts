import type { ParamsOf } from '@/services/navigation';
import type { PinFlow } from '@/services/navigation/params';

type Params = Partial<ParamsOf<'pinRegistration'>>;

/** Six digits, and the page on which they were typed. */
export interface Typed {
  pin: string;
  params: Params;
  clear: () => void;
  refuse: (reason: string) => void;
}

/** What the PIN page does. */
export interface PinProof {
  /** Set off by the sixth digit. Where it fails, the page says why. */
  complete?: (typed: Typed) => unknown;
  /** What follows once the user knows why. */
  onRefused?: (failure: unknown, params: Params) => unknown;
  /** Where "Lupa Pin?" leads. */
  onForgotten?: (params: Params) => void;
}

/** What the PIN page is in one of its modes. */
export interface PinStep extends PinProof {
  /** Without one the page has no header; "" is a header without a title. */
  header?: string;
  hasLogo?: true;
  title: string;
  text?: string;
  /** Tells the analytics of the page. */
  track?: (origin: PinFlow['origin']) => void;
}
