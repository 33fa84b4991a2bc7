import type { HtmlStyles } from './styles';
import { lazyComponent } from '../lazyComponent';

export interface HtmlProps {
  /** May be malformed. */
  source: string;
  /** Merged over the default styles. Shared ones are in `html/styles`. */
  styles?: HtmlStyles;
  /** Numbers all ordered lists as one, going on from this earlier part of the document ("" for none). */
  numberedAfter?: string;
  /** What follows a list item's number; a dot by default. */
  numberSuffix?: string;
  /** CSS properties that the text's own `style` attributes can't set here. */
  ignoredStyles?: string[] | 'all';
  /**
   * Called with the target of a pressed web or in-app link. Without it, web pages open outside the app, and
   * in-app links are plain text. Mail addresses and phone numbers always open by themselves.
   */
  onLink?: (target: string) => void;
}

/** The one way to show a server's HTML: as native views, with nothing in it that could run. */
export const Html = lazyComponent<HtmlProps>(() => import('./HtmlContent'));

export const loadHtmlRenderer = Html.load;
