import { lazy, Suspense } from 'react';
import type { HtmlStyles } from './html/styles';

export interface HtmlProps {
  /** A server's text, in whatever state. */
  source: string;
  /** Added to the basic look. Shared ones are in `html/styles`. */
  styles?: HtmlStyles;
  /** Takes the target of a pressed link, which may then be a place in the app. Web pages open by themselves. */
  onLink?: (target: string) => void;
}

const HtmlContent = lazy(() => import('./html/HtmlContent'));

/** The one way to show a server's HTML: as native views, with nothing in it that could run. */
export const Html = (props: HtmlProps) => (
  <Suspense>
    <HtmlContent {...props} />
  </Suspense>
);
