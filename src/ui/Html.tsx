import type { HtmlStyles } from './html/styles';
import { late } from './late';

export interface HtmlProps {
  /** May be malformed. */
  source: string;
  /** Merged over the default styles. Shared ones are in `html/styles`. */
  styles?: HtmlStyles;
  /** Numbers all ordered lists as one, going on from this earlier part of the document ("" for none). */
  numberedAfter?: string;
  /** Takes the target of a pressed link, which may then be an in-app link. Web pages open by themselves. */
  onLink?: (target: string) => void;
}

export const loadHtmlRenderer = () => import('./html/HtmlContent');

/** The one way to show a server's HTML: as native views, with nothing in it that could run. */
export const Html = late<HtmlProps>(loadHtmlRenderer);
