import type { SvgProps } from 'react-native-svg';
// @ts-expect-error React Native for Web has no types.
import { unstable_createElement as createElement } from 'react-native-web';

/**
 * The browser's own elements, which take SVG's own attributes. The icons use them too: see metro.config.js.
 */
export const Svg = (props: SvgProps) => createElement('svg', props);

export const Circle = 'circle';
export const Defs = 'defs';
export const Ellipse = 'ellipse';
export const FeColorMatrix = 'feColorMatrix';
export const Filter = 'filter';
export const G = 'g';
export const Image = 'image';
export const Line = 'line';
export const LinearGradient = 'linearGradient';
export const Path = 'path';
export const Polygon = 'polygon';
export const Polyline = 'polyline';
export const Rect = 'rect';
export const Stop = 'stop';
