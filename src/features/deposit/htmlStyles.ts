import type { HtmlStyle, HtmlStyles } from '@/ui/html/styles';
import type { Scale } from '@/ui/sizes';
import { createUseStyles } from '@/ui/styles';
import { fonts, theme } from '@/ui/theme';

const size = (nz: Scale, font: number, line: number): HtmlStyle => ({
  fontSize: nz(font),
  lineHeight: nz(line),
});
const redDot = (nz: Scale): HtmlStyle => ({
  width: nz(5),
  height: nz(5),
  marginTop: nz(7),
  marginRight: nz(7),
  backgroundColor: theme.red1,
});

const shared = (nz: Scale): HtmlStyles => ({
  div: size(nz, 14, 21),
  span: { ...size(nz, 12, 23), letterSpacing: 0.17 },
  p: { ...size(nz, 12, 18), marginTop: nz(5), marginBottom: nz(5) },
  strong: { color: theme.dark2 },
  ul: { marginLeft: 0 },
  bullet: redDot(nz),
});

const warningBox = (wp: Scale): HtmlStyle => ({
  marginTop: wp(14),
  paddingTop: wp(12),
  backgroundColor: theme.red2,
});

/** The notes under a virtual account and under the amount of a transfer. */
export const useNoteStyles = createUseStyles(({ nz, wp }): HtmlStyles => ({
  ...shared(nz),
  '.text-danger': warningBox(wp),
  '.title-danger': { ...size(nz, 10, 18), marginTop: 0, fontFamily: fonts.bold, color: theme.red1 },
  '.danger-list': size(nz, 10, 18),
}));

export const useGuideStyles = createUseStyles(({ nz, wp }): HtmlStyles => {
  const bold = { fontFamily: fonts.bold, color: theme.dark2 };
  return {
    ...shared(nz),
    li: { ...size(nz, 12, 18), marginBottom: nz(6) },
    a: { fontSize: nz(12) },
    number: bold,
    '.text-danger': warningBox(wp),
    '.title-danger': { ...bold, ...size(nz, 12, 18), marginTop: 0, color: theme.red1 },
    '.danger-list': size(nz, 12, 18),
    '.normal-list': { ...bold, ...size(nz, 12, 18) },
    '.text-desc': { ...size(nz, 12, 18), fontFamily: fonts.regular },
    '.click-logo': { ...bold, ...size(nz, 12, 18) },
    '.title-text': { ...bold, ...size(nz, 14, 21) },
  };
});

/** The provider's notice on the e-wallet form. */
export const useNoticeStyles = createUseStyles(({ nz }): HtmlStyles => ({
  text: { ...size(nz, 10, 18), color: theme.red1 },
  ul: { marginLeft: 0 },
  bullet: redDot(nz),
}));

export const useLinkingStyles = createUseStyles(({ nz }): HtmlStyles => ({
  li: size(nz, 11, 19),
  ol: { marginVertical: nz(4) },
  ul: { marginLeft: 0 },
  bullet: { display: 'none' },
}));

/** For steps whose text already contains their numbers. */
export const useUnmarkedListStyles = createUseStyles(({ nz }): HtmlStyles => ({
  li: { ...size(nz, 10, 23), letterSpacing: 0.17 },
  ul: { marginLeft: 0 },
  bullet: { display: 'none' },
  number: { display: 'none' },
}));
