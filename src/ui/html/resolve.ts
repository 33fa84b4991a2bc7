import { APPLINK_PREFIX } from '@/config/constants';
import { openUrl } from '@/platform/linking/openUrl';
import { openOtherApp } from '@/services/outside';
import { fonts } from '../theme';
import type { Scale } from '../sizes';
import { cellStyle } from './cells';
import { inlineStyle } from './inlineStyle';
import type { HtmlElement } from './parse';
import type { HtmlStyle, HtmlStyles } from './styles';

export interface HtmlOptions {
  /** Later ones win. */
  tables: HtmlStyles[];
  numberSuffix?: string;
  ignoredStyles?: string[] | 'all';
  onLink?: (target: string) => void;
}

/** An element's style and press handler. A link without a usable target is styled as plain text. */
export const resolveElement = (
  element: HtmlElement,
  nz: Scale,
  { tables, ignoredStyles, onLink }: HtmlOptions,
) => {
  const open = linkAction(element, onLink);
  const classes = element.attributes.class?.split(/\s+/).map((name) => `.${name}`) ?? [];
  const names = element.tag === 'a' && !open ? classes : [element.tag, ...classes];
  const rows = names.flatMap((name) => tables.map((table) => table[name]));
  const style: HtmlStyle = Object.assign(
    {},
    ...rows,
    ignoredStyles !== 'all' && inlineStyle(element, nz, ignoredStyles),
    element.tag === 'td' && cellStyle(element, nz),
  );
  return { style, open };
};

const linkAction = ({ tag, attributes }: HtmlElement, onLink: HtmlOptions['onLink']) => {
  const target = tag === 'a' ? attributes.href?.trim() : undefined;
  if (!target) return undefined;
  if (/^(mailto|tel):/i.test(target)) return () => void openOtherApp(target);
  const isWeb = /^https?:\/\//i.test(target);
  const isAppLink = target.startsWith(APPLINK_PREFIX) || !/^[^/?#]*:/.test(target);
  if (onLink && (isWeb || isAppLink)) return () => onLink(target);
  return isWeb ? () => void openUrl(target) : undefined;
};

const INHERITED = new Set([
  ...['color', 'fontFamily', 'fontSize', 'fontStyle', 'fontWeight', 'letterSpacing', 'lineHeight'],
  ...['textAlign', 'textDecorationLine'],
]);

/** The text style inside a block: views don't pass text styles on. */
export const inherit = (text: HtmlStyle, block: HtmlStyle): HtmlStyle => ({
  ...text,
  ...Object.fromEntries(Object.entries(block).filter(([name]) => INHERITED.has(name))),
});

/** Android drops a loaded font that gets `fontStyle: 'italic'`, so italics have their own font families. */
export const italicFont = ({ fontFamily, fontStyle }: HtmlStyle): HtmlStyle | false =>
  fontStyle === 'italic' && {
    fontFamily: fontFamily === fonts.bold ? fonts.boldItalic : fonts.italic,
    fontStyle: 'normal',
  };
