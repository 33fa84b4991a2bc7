import type { TextStyle } from 'react-native';
import type { Scale } from '../sizes';
import { createUseStyles } from '../styles';
import { fonts, theme } from '../theme';

/** For views and for the texts in them. */
export type HtmlStyle = Omit<TextStyle, 'cursor'>;

/**
 * Styles by tag, or by class with a dot before its name. `text` is the base text style, `bullet` the marker
 * of unordered lists and `number` that of ordered ones.
 */
export type HtmlStyles = Record<string, HtmlStyle>;

const font = (nz: Scale, fontFamily: string, size: number, lineHeight: number): HtmlStyle => ({
  fontFamily,
  fontSize: nz(size),
  lineHeight: nz(lineHeight),
});

/** Notifications and deposit instructions. */
export const useHtmlTagsStyle = createUseStyles(({ nz, wp }): HtmlStyles => ({
  div: { ...font(nz, fonts.regular, 14, 21), color: theme.dark2 },
  ul: { marginTop: wp(12) },
  span: {
    ...font(nz, fonts.regular, 12, 21),
    lineHeight: wp(23),
    letterSpacing: wp(0.17),
    color: theme.dark2,
  },
  p: { color: theme.metagroup },
}));

/** Agreements, with their tables. */
export const useHtmlTableTagsStyle = createUseStyles(({ nz, wp }): HtmlStyles => ({
  text: font(nz, fonts.medium, 12, 21),
  h2: { ...font(nz, fonts.medium, 12, 21), marginTop: wp(20) },
}));

/** The previews of a product's news. */
export const useNewsBodyStyle = createUseStyles((): HtmlStyles => ({
  rnpreview: { fontFamily: fonts.serif, color: theme.pendingTitle },
}));

/** The previews of the news list. */
export const useNewsFrontStyle = createUseStyles((): HtmlStyles => ({
  rnpreview: { color: theme.pendingTitle },
}));
