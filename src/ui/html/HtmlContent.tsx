import { createContext, use } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { keyProps } from '@/platform/input/desktop';
import type { HtmlProps } from './Html';
import { Pressable } from '../Pressable';
import { useSizes } from '../sizes';
import { useBasicStyles } from './basicStyles';
import { inherit, italicFont, resolveElement, type HtmlOptions } from './resolve';
import { parseHtml, parseNumberedThrough, plainText, type HtmlElement, type HtmlNode } from './parse';
import { Picture } from './Picture';
import type { HtmlStyle } from './styles';

const OptionsContext = createContext<HtmlOptions>({ tables: [] });

const HtmlContent = ({ source, styles = {}, numberedAfter, ...options }: HtmlProps) => {
  const basic = useBasicStyles();
  const root = numberedAfter === undefined ? parseHtml(source) : parseNumberedThrough(source, numberedAfter);
  return (
    <OptionsContext value={{ tables: [basic, styles], ...options }}>
      <View style={layout.column}>
        <Flow nodes={root.children} text={{ ...basic.text, ...styles.text }} />
      </View>
    </OptionsContext>
  );
};
export default HtmlContent;

/** Blocks one under the other, and the lines of text between them. */
const Flow = ({ nodes, text }: { nodes: HtmlNode[]; text: HtmlStyle }) => {
  const parts: (HtmlElement | HtmlNode[])[] = [];
  for (const node of nodes) {
    const before = parts.at(-1);
    if ('tag' in node && node.isBlock) parts.push(node);
    else if (Array.isArray(before)) before.push(node);
    else parts.push([node]);
  }
  return parts.map((part, index) =>
    Array.isArray(part) ? (
      <Text key={index} style={[text, italicFont(text)]}>
        <Inline nodes={part} text={text} />
      </Text>
    ) : (
      <Block key={index} element={part} text={text} />
    ),
  );
};

const Inline = ({ nodes, text: inherited }: { nodes: HtmlNode[]; text: HtmlStyle }) => {
  const options = use(OptionsContext);
  const { nz } = useSizes();
  return nodes.map((node, index) => {
    if ('text' in node) return node.text;
    const { style, open } = resolveElement(node, nz, options);
    const text = inherit(inherited, style);
    return (
      <Text key={index} style={[style, italicFont(text)]} {...(open && pressable(open))}>
        <Inline nodes={node.children} text={text} />
      </Text>
    );
  });
};

const pressable = (open: () => void) => ({
  role: 'link' as const,
  tabIndex: 0 as const,
  onPress: open,
  ...keyProps({ Enter: open }),
});

const Block = ({ element, text: inherited }: { element: HtmlElement; text: HtmlStyle }) => {
  const options = use(OptionsContext);
  const { nz } = useSizes();
  const { style, open } = resolveElement(element, nz, options);
  const text = inherit(inherited, style);
  const content = <Flow nodes={element.children} text={text} />;
  if (element.tag === 'img') return <Picture attributes={element.attributes} />;
  if (element.tag === 'li')
    return (
      <View style={[layout.row, style]}>
        <Marker number={element.number} text={text} />
        <View style={layout.rest}>{content}</View>
      </View>
    );
  if (element.tag === 'rnpreview')
    return (
      <Text numberOfLines={4} style={text}>
        {plainText(element)}
      </Text>
    );
  if (open)
    return (
      <Pressable role="link" onPress={open} style={style}>
        {content}
      </Pressable>
    );
  return <View style={style}>{content}</View>;
};

const Marker = ({ number, text }: { number?: number; text: HtmlStyle }) => {
  const { tables, numberSuffix = '.' } = use(OptionsContext);
  return number === undefined ? (
    <View style={tables.map(({ bullet }) => bullet)} />
  ) : (
    <Text
      style={[text, italicFont(text), tables.map((table) => table.number)]}
    >{`${number}${numberSuffix}`}</Text>
  );
};

const layout = StyleSheet.create({
  column: { alignSelf: 'stretch' },
  row: { flexDirection: 'row' },
  rest: { flex: 1 },
});
