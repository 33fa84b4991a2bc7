import type { HtmlStyles } from './html/styles';
import { late } from './late';

export interface HtmlProps {
  /** A server's text, in whatever state. */
  source: string;
  /** Added to the basic look. Shared ones are in `html/styles`. */
  styles?: HtmlStyles;
  /** Takes the target of a pressed link, which may then be a place in the app. Web pages open by themselves. */
  onLink?: (target: string) => void;
}

/** The one way to show a server's HTML: as native views, with nothing in it that could run. */
export const Html = late<HtmlProps>(() => import('./html/HtmlContent'));
