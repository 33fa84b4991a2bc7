import { Parser } from 'htmlparser2';
import { WhitespaceCollapser } from './WhitespaceCollapser';

/** The tags that are rendered. Others are dropped and their text kept. */
const BLOCKS = [
  ...['div', 'p', 'h1', 'h2', 'h3', 'h4', 'h5', 'h6', 'ul', 'ol', 'li', 'blockquote', 'center', 'hr', 'img'],
  ...['address', 'article', 'aside', 'dd', 'dl', 'dt', 'figcaption', 'figure', 'footer', 'header', 'main'],
  ...['nav', 'pre', 'section', 'table', 'caption', 'thead', 'tbody', 'tfoot', 'tr', 'th', 'td'],
  ...['rnagreement', 'rnpreview'],
];
const INLINE = ['span', 'a', 'strong', 'b', 'em', 'i', 'u', 's'];

/** Dropped together with their content. */
const DROPPED_TAGS = [
  'script',
  'style',
  'title',
  'template',
  'noscript',
  'iframe',
  'object',
  'svg',
  'textarea',
  'select',
];

/** Deeper elements are merged into their parent, so that no input can overflow the stack. */
const MAX_DEPTH = 40;

export interface HtmlElement {
  tag: string;
  attributes: Record<string, string>;
  children: HtmlNode[];
  /** A block, or an inline element with one inside. */
  isBlock: boolean;
  /** Its number in an ordered list. */
  number?: number;
}
export type HtmlNode = HtmlElement | { text: string };

/** Parses a server's HTML, malformed or not. */
export const parseHtml = (source: string) => {
  const root = element('root');
  const silence = element('silence');
  /** For every open tag its element, the one around it if only its text is kept, or `silence` if none is. */
  const open = [root];
  const current = () => open.at(-1) ?? root;
  const lines = new WhitespaceCollapser((text) => current().children.push(text));

  const begin = (tag: string, attributes: HtmlElement['attributes']) => {
    const parent = current();
    if (parent === silence || DROPPED_TAGS.includes(tag)) return silence;
    if (tag === 'br') lines.break();
    const isBlock = BLOCKS.includes(tag);
    if (open.length > MAX_DEPTH || !(isBlock || INLINE.includes(tag))) return parent;
    const begun = element(tag, attributes);
    if (isBlock) {
      lines.end();
      for (const inherited of [...open, begun]) inherited.isBlock = true;
    }
    if (tag === 'li' && parent.tag === 'ol') begun.number = parent.children.length + 1;
    parent.children.push(begun);
    return begun;
  };

  let preformatted = 0;
  const parser = new Parser({
    onopentag: (tag, attributes) => {
      if (tag === 'pre') preformatted++;
      open.push(begin(tag, attributes));
    },
    ontext: (text) => {
      if (current() === silence) return;
      for (const [index, line] of (preformatted > 0 ? text.split('\n') : [text]).entries()) {
        if (index > 0) lines.break();
        lines.write(line);
      }
    },
    onclosetag: (tag) => {
      if (tag === 'pre') preformatted--;
      const closed = open.pop();
      if (closed?.tag === tag && closed.isBlock) lines.end();
    },
  });
  parser.end(source);
  lines.end();
  return root;
};

/** As `parseHtml`, with one running number for all ordered lists, those of the `earlier` text included. */
export const parseNumberedThrough = (source: string, earlier: string) => {
  let count = 0;
  const renumber = (node: HtmlNode) => {
    if ('text' in node) return;
    if (node.number !== undefined) node.number = ++count;
    node.children.forEach(renumber);
  };
  const root = parseHtml(source);
  [parseHtml(earlier), root].forEach(renumber);
  return root;
};

const element = (tag: string, attributes = {}): HtmlElement => ({
  tag,
  attributes,
  children: [],
  isBlock: false,
});

/** The text without markup, on one line. */
export const plainText = (node: HtmlNode): string =>
  'text' in node
    ? node.text
    : `${node.children.map(plainText).join('')}${node.isBlock ? ' ' : ''}`.replace(/\s+/g, ' ');
