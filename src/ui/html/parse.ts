import { Parser } from 'htmlparser2';
import { Lines } from './Lines';

/** What is drawn. Other tags are dropped and their words kept. */
const BLOCKS = [
  ...['div', 'p', 'h1', 'h2', 'h3', 'h4', 'h5', 'h6', 'ul', 'ol', 'li', 'blockquote', 'center', 'hr', 'img'],
  ...['table', 'caption', 'thead', 'tbody', 'tfoot', 'tr', 'th', 'td', 'rnagreement', 'rnpreview'],
];
const INLINE = ['span', 'a', 'strong', 'b', 'em', 'i', 'u', 's'];

/** What these hold isn't for readers. */
const SILENT = [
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

/** What lies deeper joins its parent, so that no text can exhaust the device. */
const DEEPEST = 40;

export interface HtmlElement {
  tag: string;
  attributes: Record<string, string>;
  children: HtmlNode[];
  /** Stands on lines of its own: a block, or an inline element with one inside. */
  isBlock: boolean;
  /** Its place in an ordered list. */
  number?: number;
}
export type HtmlNode = HtmlElement | { text: string };

/** Reads a server's HTML text, whatever state it is in. */
export const parseHtml = (source: string) => {
  const root = element('root');
  const silence = element('silence');
  /** An entry for every open tag; a dropped one repeats its parent. */
  const open = [root];
  const current = () => open.at(-1) ?? root;
  const lines = new Lines((text) => current().children.push(text));

  const begin = (tag: string, attributes: HtmlElement['attributes']) => {
    const parent = current();
    if (parent === silence || SILENT.includes(tag)) return silence;
    if (tag === 'br') lines.break();
    const isBlock = BLOCKS.includes(tag);
    if (open.length > DEEPEST || !(isBlock || INLINE.includes(tag))) return parent;
    const begun = element(tag, attributes);
    if (isBlock) {
      lines.end();
      for (const around of [...open, begun]) around.isBlock = true;
    }
    if (tag === 'li' && parent.tag === 'ol') begun.number = parent.children.length + 1;
    parent.children.push(begun);
    return begun;
  };

  const parser = new Parser({
    onopentag: (tag, attributes) => open.push(begin(tag, attributes)),
    ontext: (text) => {
      if (current() !== silence) lines.write(text);
    },
    onclosetag: (tag) => {
      const closed = open.pop();
      if (closed?.tag === tag && closed.isBlock) lines.end();
    },
  });
  parser.end(source);
  lines.end();
  return root;
};

const element = (tag: string, attributes = {}): HtmlElement => ({
  tag,
  attributes,
  children: [],
  isBlock: false,
});

/** The words alone, on one line. */
export const plainText = (node: HtmlNode): string =>
  'text' in node
    ? node.text
    : `${node.children.map(plainText).join('')}${node.isBlock ? ' ' : ''}`.replace(/\s+/g, ' ');
