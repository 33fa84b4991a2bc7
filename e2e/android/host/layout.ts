import type { Node as YogaNode, Yoga } from 'yoga-layout/load';
import { textOf, type View } from './views';

/** In physical pixels. */
export interface Display {
  width: number;
  height: number;
  scale: number;
}

/** In dp. `x` and `y` are relative to the window, `left` and `top` to the parent. Scrolling is left out. */
export type Frame = Record<'x' | 'y' | 'left' | 'top' | 'width' | 'height', number>;

/** The system bars, in dp. The app draws under them. */
export const INSETS = { top: 32, bottom: 48, left: 0, right: 0 };

export const windowSize = ({ width, height, scale }: Display) => ({
  width: width / scale,
  height: height / scale,
});

/** Lays out a tree with React Native's own engine, rounded to the display's pixels. Returns frames by tag. */
export const createLayout = (yoga: Yoga, display: Display) => {
  const config = yoga.Config.create();
  config.setErrata(yoga.ERRATA_ALL);
  config.setPointScaleFactor(display.scale);

  const build = (view: View) => {
    const node = yoga.Node.create(config);
    applyStyle(node, view.props);
    if (isText(view)) measureText(node, view);
    else view.children.forEach((child, index) => node.insertChild(build(child), index));
    return node;
  };

  return (children: View[]) => {
    const frames = new Map<number, Frame>();
    const read = (view: View, node: YogaNode, parent: { x: number; y: number }) => {
      const { left, top, width, height } = node.getComputedLayout();
      const frame = { x: parent.x + left, y: parent.y + top, left, top, width, height };
      frames.set(view.tag, frame);
      if (!isText(view)) view.children.forEach((child, index) => read(child, node.getChild(index), frame));
    };
    const root = { tag: 1, type: 'Root', props: windowSize(display), children };
    const node = build(root);
    node.calculateLayout(undefined, undefined);
    read(root, node, { x: 0, y: 0 });
    node.freeRecursive();
    return frames;
  };
};

const isText = ({ type }: View) => type === 'RCTText' || type === 'AndroidTextInput';

/** An estimate: there are no fonts here. */
const measureText = (node: YogaNode, view: View) => {
  const { fontSize = 14, lineHeight = fontSize * 1.3, numberOfLines } = view.props;
  const length = textOf(view).length * fontSize * 0.56;
  node.setMeasureFunc((available, isBounded) => {
    const width = isBounded ? Math.min(length, Math.max(available, 1)) : length;
    const lines = Math.min(Math.ceil(length / width) || 1, numberOfLines || Infinity);
    return { width, height: lines * lineHeight };
  });
};

const LENGTHS =
  'width height minWidth minHeight maxWidth maxHeight flex flexGrow flexShrink flexBasis aspectRatio'.split(
    ' ',
  );

/** Each list is in the order of Yoga's enum. */
const ALIGN = 'auto flex-start center flex-end stretch baseline space-between space-around space-evenly';
const KEYWORDS = {
  alignItems: ALIGN,
  alignSelf: ALIGN,
  alignContent: ALIGN,
  justifyContent: 'flex-start center flex-end space-between space-around space-evenly',
  flexDirection: 'column column-reverse row row-reverse',
  flexWrap: 'nowrap wrap wrap-reverse',
  overflow: 'visible hidden scroll',
  display: 'flex none contents',
};
const GAPS = ['columnGap', 'rowGap', 'gap'];
const EDGES = ['Left', 'Top', 'Right', 'Bottom', 'Start', 'End', 'Horizontal', 'Vertical', ''];

const applyStyle = (node: YogaNode, style: View['props']) => {
  const set = (property: string, ...args: unknown[]) => {
    const setter = `set${property.charAt(0).toUpperCase()}${property.slice(1)}`;
    if (args.at(-1) != null) Reflect.apply(Reflect.get(node, setter), node, args);
  };
  for (const name of LENGTHS) set(name, style[name]);
  for (const [name, keywords] of Object.entries(KEYWORDS))
    if (style[name]) set(name, keywords.split(' ').indexOf(String(style[name])));
  if (style.position === 'absolute') set('positionType', 2);
  GAPS.forEach((name, gutter) => set('gap', gutter, style[name]));
  EDGES.forEach((name, edge) => {
    set('margin', edge, style[`margin${name}`]);
    set('padding', edge, style[`padding${name}`]);
    set('border', edge, style[`border${name}Width`]);
    // `horizontal` is a scroll view's prop, not an offset.
    if (name !== 'Horizontal') set('position', edge, style[name.toLowerCase() || 'inset']);
  });
};
