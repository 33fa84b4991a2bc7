import type { GestureResponderEvent } from 'react-native';
import type { Point } from '@/pure/zoom';

export const supportsHitSlop: boolean = true;

/** Props that press a focused control on Space. Phones do that by themselves. */
export const spaceBarProps = (_onPress: (event: GestureResponderEvent) => void): object => ({});

/** Keyboard shortcuts for a view that is neither a button nor an input. Only a browser needs them. */
export const keyProps = (_actions: Record<string, () => void>): object => ({});

/** Props for one of several tabs: the Tab key stops only at the current one; arrow keys reach the others. */
export const tabStopProps = (_isCurrent: boolean): object => ({});

/** Props that keep a browser from zooming the page instead of this view, and zoom by mouse wheel too. */
export const zoomProps = (_zoom: (factor: number, point: Point) => void): object => ({});

/** Styles that make a horizontal list snap in a browser, which ignores `snapToInterval`. */
export const snapStyles: { list?: object; item?: object } = {};

/** Props that let the keyboard scroll a view in which there is nothing to focus. */
export const scrollerProps: object = {};
