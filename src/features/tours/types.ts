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
  /** Stands for what the page doesn't show, or not yet. */
  picture?: Picture;
  /** A second picture, which the arrow doesn't point at. */
  also?: Picture;
  /** Where the picture stands if not where it was cut. */
  top?: number;
  /** Its subject keeps its distance from the window's bottom. */
  fromBottom?: boolean;
  /** Where the arrow points, as a share of the subject's width; at its middle by default. */
  aim?: number;
  /** Runs as soon as the step is asked for. */
  onEnter?: () => void;
  /** Runs when it shows. */
  onShown?: () => void;
}

export interface Tour {
  steps: Step[];
  /** The analytics pages of a step. Steps count from 1. */
  pages: (step: number) => string[];
  /** For a tour that scrolls its page. It calls `change` when the step is to change. */
  move?: (from: number, to: number, change: () => void) => void;
  finishLabel?: string;
  /** Runs after the last button has closed the tour. */
  onFinish?: () => void;
}

/** What tours differ by. */
export interface TourContext {
  isDemo: boolean;
  isArd?: boolean;
  isSentiment?: boolean;
  isEwallet?: boolean;
}
