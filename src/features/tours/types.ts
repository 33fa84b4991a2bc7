import type { Sizes } from '@/ui/sizes';

/** A part of a page, as an image or a clip. */
export interface Picture {
  /** Where it was cut from a page of 360 × 640: left, top, width and height. */
  place: [number, number, number, number];
  image?: number;
  clip?: number;
}

export interface Step {
  title: string;
  description: string;
  /** The element that the step is about, by its `useLayoutElement` key. The veil has a hole over it. */
  element?: string;
  /** Between the element and the edge of the hole. By default none for an element as wide as the window. */
  margin?: number;
  /** Shown if there is no element, or if it is out of view or leaves no room for the card. */
  picture?: Picture;
  /** The subject goes on from its element to the window's bottom. */
  toBottom?: boolean;
  /** An element that the picture covers. The page shows it in part, or in another state. */
  replaces?: string;
  /** A second picture, which the arrow doesn't point at. */
  also?: { picture: Picture; replaces: string };
  /** The picture's top, if it isn't shown where it was cut. */
  top?: number;
  /** Where the arrow points, as a share of the subject's width; at its middle by default. */
  aim?: number;
  /** Brings the element into view. Runs as `onEnter` does, and again in a window of another size. */
  scroll?: () => void;
  /** Runs as soon as the step is asked for. */
  onEnter?: () => void;
  /** Runs when the step's text appears. */
  onShown?: () => void;
}

export interface Tour {
  steps: Step[];
  /** The analytics pages of a step. Steps count from 1. */
  pages: (step: number) => string[];
  /** How many milliseconds the step `from` stays before `to` is shown. */
  delay?: (from: number, to: number) => number;
  finishLabel?: string;
  /** Runs after the last button has closed the tour. */
  onFinish?: () => void;
}

/** What the steps of a tour depend on. */
export interface TourContext extends Sizes {
  isDemo: boolean;
  isArd?: boolean;
  isSentiment?: boolean;
  isEwallet?: boolean;
}
