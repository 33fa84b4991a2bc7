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
  /** Takes the target of a pressed link, which may then be an in-app link. Web pages open by themselves, and mail addresses and phone numbers always do. */
  onLink?: (target: string) => void;
}

/** The one way to show a server's HTML: as native views, with nothing in it that could run. */
export const Html = lazyComponent<HtmlProps>(() => import('./HtmlContent'));

export const loadHtmlRenderer = Html.load;
