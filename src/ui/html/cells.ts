import type { Scale } from '../sizes';
import type { HtmlElement } from './parse';
import type { HtmlStyle } from './styles';

const narrow =
  (marginRight: number) =>
  (nz: Scale): HtmlStyle => ({ flex: undefined, marginRight: nz(marginRight) });
const share = (width: `${number}%`) => (): HtmlStyle => ({ flex: undefined, width });

/** The short columns of the agreement forms, by the cell's HTML. Longer ones beside them take the rest. */
const cells: Record<string, (nz: Scale) => HtmlStyle> = {
  '<td>\u00a0</td>': () => ({ display: 'none' }),
  '<td style="">:</td>': narrow(6),
  '<td style="width:1%;">:</td>': narrow(6),
  '<td style="width:5%;">1.</td>': narrow(6),
  '<td style="width:5%;">2.</td>': narrow(6),
  '<td style="">Kantor Cabang yang di pilih</td>': narrow(35),
  '<td style="width:40%;">Nama</td>': share('45%'),
  '<td width="40%" style="">Nama</td>': share('48%'),
  '<td width="55%" style="">{name}</td>': share('48%'),
  '<td style="width:50%;">Pernyataan Menerima Ya / Tidak</td>': share('50%'),
};

/** What a table cell adds to the default style, by which cells share their row evenly. */
export const cellStyle = ({ attributes, children }: HtmlElement, nz: Scale): HtmlStyle => {
  const names = Object.entries(attributes).map(([name, value]) => ` ${name}="${value}"`);
  const words = children.map((child) => ('text' in child ? child.text : '<'));
  const columns = Number(attributes.colspan);
  return {
    ...(columns > 0 && { marginBottom: nz(4 * columns) }),
    ...cells[`<td${names.join('')}>${words.join('')}</td>`]?.(nz),
  };
};
