import { parseHtml, type HtmlNode } from './parse';

/** What is left of a text, written out again without attributes. */
const read = (source: string) => write(parseHtml(source)).replace(/^<root>|<\/root>$/g, '');
const write = (node: HtmlNode): string =>
  'text' in node ? node.text : `<${node.tag}>${node.children.map(write).join('')}</${node.tag}>`;

describe('hostile texts', () => {
  it.each([
    ['a script', 'a <script>alert("<b>b</b>")</script> c', 'a c'],
    ['a script in capitals, cut off', 'a<SCRIPT src=//x>alert(1)', 'a'],
    ['a script within a script tag', '<scr<script>ipt>a</script>', 'ipt>a'],
    ['frames, forms and drawings', 'a<iframe>b</iframe><select><option>c</select><svg><p>d</p></svg>', 'a'],
    ['an unknown tag', '<marquee onstart="x()">a <blink>b</blink> c</marquee>', 'a b c'],
  ])('%s', (_name, source, left) => expect(read(source)).toBe(left));

  it('nests no deeper than a device can draw', () => {
    const nested = read(`${'<div>'.repeat(10_000)}a`);
    expect(nested.match(/<div>/g)!.length).toBeLessThan(50);
    expect(nested).toContain('a');
  });
});

describe('broken texts', () => {
  it.each([
    ['an open tag', '<p>a <strong>b', '<p>a <strong>b</strong></p>'],
    ['tags closed in the wrong order', '<b>a<i>b</b>c</i>', '<b>a<i>b</i></b>c'],
    ['a tag that is closed only', 'a</span></div>b', 'ab'],
    ['half a tag at the end', '<p>a</p><str', '<p>a</p>'],
    ['half an attribute', '<p>a<a href="htt', '<p>a</p>'],
    ['signs that are no tags', '1 < 2 && 3 > 2', '1 < 2 && 3 > 2'],
    ['half an entity', 'a &amp b &nosuch; c', 'a & b &nosuch; c'],
  ])('%s', (_name, source, left) => expect(read(source)).toBe(left));
});

describe('blanks and line breaks', () => {
  const EMPTY = '\u200b';
  it.each([
    ['joined', ' a \n\t b <b> c</b> ', 'a b <b>c</b>'],
    ['none inherited blocks', '<div>\n <p> a </p>\n <p>b</p> </div>', '<div><p>a</p><p>b</p></div>'],
    ['kept when they must not break', 'Rp&nbsp;5', 'Rp\u00a05'],
    ['a break between words', 'a <br> b', 'a \nb'],
    ['one more break at the end', '<p>a<br></p>', '<p>a</p>'],
    ['an empty line', 'a<br><br>b', `a\n${EMPTY}\nb`],
    ['an empty line between blocks', '<p>a</p><br><p>b</p>', `<p>a</p>${EMPTY}<p>b</p>`],
  ])('%s', (_name, source, left) => expect(read(source)).toBe(left));
});
