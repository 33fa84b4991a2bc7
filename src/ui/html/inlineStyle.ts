import { processColor } from 'react-native';
import type { Scale } from '../sizes';
import { fonts } from '../theme';
import type { HtmlElement } from './parse';
import type { HtmlStyle } from './styles';

/** In CSS pixels. */
const UNITS = { px: 1, pt: 4 / 3, em: 12, rem: 12 };
const MAX_FONT_SIZE = 32;
const MAX_SPACING = 64;

/** Reads a CSS length. Negative ones are ignored: they could move an element over other texts. */
const length = (value: string) => {
  const [, amount, unit = 'px'] = /^(\d*\.?\d+)(px|pt|r?em)?$/.exec(value) ?? [];
  return amount === undefined ? undefined : Number(amount) * UNITS[unit as keyof typeof UNITS];
};

const spacing = (value: string, nz: Scale) => {
  const size = length(value);
  return size === undefined ? undefined : nz(Math.min(size, MAX_SPACING));
};

const sides = (name: 'margin' | 'padding') => (value: string, nz: Scale) => {
  const [top, right = top, bottom = top, left = right] = value.split(/\s+/);
  const values = { Top: top, Right: right, Bottom: bottom, Left: left };
  return Object.fromEntries(
    Object.entries(values).map(([side, one = '']) => [`${name}${side}`, spacing(one, nz)]),
  );
};

const color = (name: 'color' | 'backgroundColor') => (value: string) =>
  typeof processColor(value) === 'number' && { [name]: value };

const oneOf = <Value extends string>(name: keyof HtmlStyle, values: Value[]) => {
  const known = new Set<string>(values);
  return (value: string) => known.has(value) && { [name]: value };
};

const fontSize = (value: string, nz: Scale) => {
  const given = length(value);
  if (given === undefined) return {};
  const size = Math.min(Math.max(given, 8), MAX_FONT_SIZE);
  return { fontSize: nz(size), lineHeight: nz(size * 1.5) };
};

const WEIGHTS: Record<string, string> = {
  normal: fonts.regular,
  lighter: fonts.regular,
  400: fonts.regular,
  500: fonts.medium,
  600: fonts.bold,
  700: fonts.bold,
  800: fonts.bold,
  900: fonts.bold,
  bold: fonts.bold,
  bolder: fonts.bold,
};

const width = (value: string, nz: Scale) => {
  const [, percent] = /^(\d*\.?\d+)%$/.exec(value) ?? [];
  if (percent !== undefined) return { width: `${Math.min(Number(percent), 100)}%` };
  const size = length(value);
  return size !== undefined && { width: nz(size), maxWidth: '100%' };
};

/** The CSS properties that a server may set: none that could move an element out of its place in the text. */
const PROPERTIES = new Map<string, (value: string, nz: Scale) => object | false>([
  ['text-align', oneOf('textAlign', ['left', 'right', 'center', 'justify'])],
  ['font-weight', (value) => value in WEIGHTS && { fontFamily: WEIGHTS[value] }],
  ['font-style', oneOf('fontStyle', ['normal', 'italic'])],
  ['text-decoration', oneOf('textDecorationLine', ['none', 'underline', 'line-through'])],
  ['font-size', fontSize],
  ['color', color('color')],
  ['background-color', color('backgroundColor')],
  ['background', color('backgroundColor')],
  ['width', width],
  ...(['margin', 'padding'] as const).flatMap((name) => [
    [name, sides(name)] as const,
    ...(['Top', 'Right', 'Bottom', 'Left'] as const).map(
      (side) =>
        [
          `${name}-${side.toLowerCase()}`,
          (value: string, nz: Scale) => ({ [`${name}${side}`]: spacing(value, nz) }),
        ] as const,
    ),
  ]),
]);

/** The harmless part of an element's `style` attribute, without the `ignored` properties. */
export const inlineStyle = (
  { tag, attributes }: HtmlElement,
  nz: Scale,
  ignored: string[] = [],
): HtmlStyle => {
  const style: HtmlStyle = {};
  for (const declaration of attributes.style?.toLowerCase().split(';') ?? []) {
    const [name = '', value = ''] = declaration
      .replace('!important', '')
      .split(':')
      .map((part) => part.trim());
    // Table cells get their width from `useBasicStyles` and `cellStyle`.
    if (ignored.includes(name) || (name === 'width' && /^t[dh]$/.test(tag))) continue;
    const given = Object.entries(PROPERTIES.get(name)?.(value, nz) || {}).filter(
      ([, one]) => one !== undefined,
    );
    Object.assign(style, Object.fromEntries(given));
  }
  return style;
};
