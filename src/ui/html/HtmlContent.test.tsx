import { fireEvent, render, screen } from '@testing-library/react-native';
import { Linking, StyleSheet, type TextStyle } from 'react-native';
import type { HtmlProps } from './Html';
import { currentSizes } from '../sizes';
import { fonts } from '../theme';
import HtmlContent from './HtmlContent';
import { resolveElement } from './resolve';
import { parseHtml, type HtmlElement } from './parse';

const { nz } = currentSizes();
const show = (source: string, props?: Partial<HtmlProps>) =>
  render(<HtmlContent source={source} {...props} />);

describe('a link', () => {
  const openURL = jest.spyOn(Linking, 'openURL').mockResolvedValue(true);
  const onLink = jest.fn();
  beforeEach(() => jest.clearAllMocks());

  it.each([
    ['https://qiva.test/a?b=c', 'opens', 'is handed on'],
    [' HTTP://qiva.test ', 'opens', 'is handed on'],
    ['mailto:help@qiva.test', 'opens', 'opens'],
    ['tel:+62215550100', 'opens', 'opens'],
    ['kzap://news', 'is dead', 'is handed on'],
    ['order_history?id=1', 'is dead', 'is handed on'],
    ['javascript:alert(1)', 'is dead', 'is dead'],
    ['java\nscript:alert(1)', 'is dead', 'is dead'],
    ['data:text/html,a', 'is dead', 'is dead'],
    ['intent://a#Intent;end', 'is dead', 'is dead'],
    ['', 'is dead', 'is dead'],
  ])('to "%s" %s; for a screen with its own links it %s', (target, alone, handled) => {
    const source = `<a href="${target}">go</a>`;
    show(source);
    fireEvent.press(screen.getByText('go'));
    expect(openURL.mock.calls).toEqual(alone === 'opens' ? [[target.trim()]] : []);
    expect(screen.queryAllByRole('link')).toHaveLength(alone === 'opens' ? 1 : 0);
    screen.unmount();

    jest.clearAllMocks();
    show(source, { onLink });
    fireEvent.press(screen.getByText('go'));
    expect(openURL.mock.calls).toEqual(handled === 'opens' ? [[target]] : []);
    expect(onLink.mock.calls).toEqual(handled === 'is handed on' ? [[target.trim()]] : []);
  });

  it('can be a picture, which comes from the web only', () => {
    const picture = '<img alt="banner" src="https://qiva.test/a.png" onerror="alert(1)">';
    show(`<a href="https://qiva.test"><img src="file:///a.png">${picture}</a>`);
    fireEvent.press(screen.getByLabelText('banner'));
    expect(openURL).toHaveBeenCalledWith('https://qiva.test');
    expect(JSON.stringify(screen.toJSON())).not.toMatch(/file:|alert/);
  });
});

it('takes styles by tag and class, the screen before the basic ones', () => {
  show('<p class="bold mine">a</p>', { styles: { p: { color: 'red' }, '.mine': { fontSize: 7 } } });
  expect(StyleSheet.flatten(screen.getByText('a').props.style)).toMatchObject({
    color: 'red',
    fontSize: 7,
    fontFamily: fonts.bold,
  });
});

it.each<[string, TextStyle]>([
  ['text-align: center; font-size:12pt', { textAlign: 'center', fontSize: nz(16), lineHeight: nz(24) }],
  ['FONT-WEIGHT:700 !important;COLOR:#C00', { fontFamily: fonts.bold, color: '#c00' }],
  ['margin: 4px 0 auto; width:50%', { marginTop: nz(4), marginRight: 0, marginLeft: 0, width: '50%' }],
  ['font-size: 900px; padding-top: 9999px', { fontSize: nz(32), lineHeight: nz(48), paddingTop: nz(64) }],
  ['position:fixed; top:0; z-index:9; height:999px; opacity:0; display:none; transform:scale(9)', {}],
  ['margin-top:-50px; color:expression(alert(1)); background:url(https://a.test/a.png)', {}],
])("takes only what is harmless of a text's own style: %s", (style, expected) => {
  const [element] = parseHtml(`<section style="${style}">a</section>`).children;
  expect(resolveElement(element as HtmlElement, nz, { tables: [] }).style).toEqual(expected);
});

it.each([
  [['text-align'], 'blue'],
  ['all' as const, 'red'],
])('can leave out own styles (%j), and lets the screen decide without them', (ignoredStyles, expected) => {
  const styles = { p: { color: 'red' } };
  show('<p style="color: blue; text-align: right">a</p>', { styles, ignoredStyles });
  const { color, textAlign } = StyleSheet.flatten(screen.getByText('a').props.style);
  expect([color, textAlign]).toEqual([expected, undefined]);
});

it('breaks the line at every block, and inside preformatted text', () => {
  show('a<section>b</section>c<dl><dt>d</dt><dd>e</dd></dl><pre>f\ng</pre>');
  for (const line of ['a', 'b', 'c', 'd', 'e', 'f\ng'])
    expect(screen.getByText(line, { normalizer: (text) => text })).toBeOnTheScreen();
});

it.each([
  ['<i>a</i>', fonts.italic],
  ['<b><em>a</em></b>', fonts.boldItalic],
  ['<i><b>a</b></i>', fonts.boldItalic],
  ['<h2><i>a</i></h2>', fonts.boldItalic],
])('sets %s in an italic font of the app', (source, fontFamily) => {
  show(source);
  const style = StyleSheet.flatten(screen.getByText('a').props.style);
  expect(style).toMatchObject({ fontFamily, fontStyle: 'normal' });
});

it('numbers ordered lists', () => {
  show('<ol><li>a</li> <li>b<ol><li>c</li></ol></li><li>d</li></ol><ul><li>e</li></ul>');
  expect(screen.getAllByText(/^\d\.$/).map(({ children }) => children.join(''))).toEqual([
    '1.',
    '2.',
    '1.',
    '3.',
  ]);
});

it('cuts a preview of plain words to four lines', () => {
  show('<rnpreview><h2>Emas <b>naik</b></h2><p>Harga&nbsp;emas <a href="https://a.test">...</rnpreview>');
  expect(screen.getByText('Emas naik Harga emas ...', { exact: false }).props.numberOfLines).toBe(4);
});

it.each([
  ['a cell', '<td>a</td>', {}],
  ['one that spans three columns', '<td colspan="3">a</td>', { marginBottom: nz(12) }],
  ['a colon', '<td style="width:1%;">:</td>', { flex: undefined, marginRight: nz(6) }],
  ['a label', '<td width="40%" style="">Nama</td>', { flex: undefined, width: '48%' }],
  ['a label without its width', '<td style="">Nama</td>', {}],
  ['nothing', '<td>&nbsp;</td>', { display: 'none' }],
])('lays out %s in a row', (_name, source, style) => {
  const [cell] = parseHtml(source).children;
  expect(resolveElement(cell as HtmlElement, nz, { tables: [] }).style).toEqual(style);
});
