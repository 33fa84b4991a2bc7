import type { Sizes } from '@/ui/sizes';

/** A part of a page, as an image or a clip. */
export interface Picture {
  /** Left, top, width and height of where it was cut, on a page of 360 × 640. */
  place: [number, number, number, number];
  image?: number;
  clip?: number;
}

export interface Step {
  title: string;
  description: string;
  /** The registered element that the step is about. The veil opens over it. */
  element?: string;
  /** Between the element and the edge of the opening. None by default for an element as wide as the window. */
  margin?: number;
  /** Stands for what the page doesn't show, or not yet. */
  picture?: Picture;
  /** The subject goes on from its element to the window's bottom. */
  toBottom?: boolean;
  /** An element that the picture covers. The page shows it in part, or in another state. */
  replaces?: string;
  /** A second picture, which the arrow doesn't point at. */
  also?: { picture: Picture; replaces: string };
  /** Where the picture stands if not where it was cut. */
  top?: number;
  /** Where the arrow points, as a share of the subject's width; at its middle by default. */
  aim?: number;
  /** Brings the element into view. Runs as `onEnter` does, and again in a window of another size. */
  scroll?: () => void;
  /** Runs as soon as the step is asked for. */
  onEnter?: () => void;
  /** Runs when it shows. */
  onShown?: () => void;
}

export interface Tour {
  steps: Step[];
  /** The analytics pages of a step. Steps count from 1. */
  pages: (step: number) => string[];
  /** How long the step before stays, in milliseconds. */
  delay?: (from: number, to: number) => number;
  finishLabel?: string;
  /** Runs after the last button has closed the tour. */
  onFinish?: () => void;
}

/** What tours differ by. */
export interface TourContext extends Sizes {
  isDemo: boolean;
  isArd?: boolean;
  isSentiment?: boolean;
  isEwallet?: boolean;
}
