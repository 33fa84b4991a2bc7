import { fireEvent, render, screen } from '@testing-library/react-native';
import { Linking, StyleSheet } from 'react-native';
import type { HtmlProps } from './Html';
import { nz } from '../sizes';
import { fonts } from '../theme';
import HtmlContent from './HtmlContent';
import { resolveElement } from './resolve';
import { parseHtml, type HtmlElement } from './parse';

const show = (source: string, props?: Partial<HtmlProps>) =>
  render(<HtmlContent source={source} {...props} />);

describe('a link', () => {
  const openURL = jest.spyOn(Linking, 'openURL').mockResolvedValue(true);
  const onLink = jest.fn();
  beforeEach(() => jest.clearAllMocks());

  it.each([
    ['https://qiva.test/a?b=c', 'opens', 'is handed on'],
    [' HTTP://qiva.test ', 'opens', 'is handed on'],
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

    show(source, { onLink });
    fireEvent.press(screen.getByText('go'));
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
  expect(resolveElement(cell as HtmlElement, { tables: [] }).style).toEqual(style);
});
