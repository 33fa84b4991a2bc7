import { utils, type Indicator } from 'klinecharts';
import { address } from './address';
import { addLayer, chart, crosshair, TOP_INSET, PRICE_PANE } from './chart';
import { button, el, icon, ICONS, setText, stage } from './dom';
import { editIndicator, removeIndicators } from './indicators';
import { COLORS, look } from './look';
import { formatPrice } from './prices';

/** The legend: the prices of the bar under the crosshair, or else of the last one, and its indicators. */

const OHLC = ['open', 'high', 'low', 'close'] as const;
const cells = OHLC.map(() => el('b'));
const ohlc = el(
  'div',
  { className: address.isTrading ? 'ohlc beside-buttons' : 'ohlc' },
  ...OHLC.map((key, index) => el('span', {}, `${key[0]!.toUpperCase()} `, cells[index]!)),
);
ohlc.setAttribute('role', 'group');
ohlc.setAttribute('aria-label', 'Harga');
stage.append(ohlc);

const ROW_HEIGHT = 24;
const rows = new Map<Indicator, { row: HTMLElement; values: HTMLElement[] }>();

const addRow = (indicator: Indicator) => {
  const { id, name, calcParams, figures } = indicator;
  let lines = 0;
  const values = figures.map(({ type }) => {
    const value = el('span');
    if (type === 'line') value.style.color = COLORS.lines[lines++ % COLORS.lines.length]!;
    return value;
  });
  const title = [name, ...calcParams].join(' ');
  const row = el(
    'div',
    { className: 'study' },
    button(`Ubah ${title}`, () => editIndicator(id), title),
    button(`Hapus ${title}`, () => removeIndicators(id), icon(ICONS.close)),
    ...values,
  );
  stage.append(row);
  rows.set(indicator, { row, values });
  return { row, values };
};

const formatValue = (value: unknown, { precision }: Indicator) => {
  if (typeof value !== 'number' || !Number.isFinite(value)) return '';
  return Math.abs(value) >= 1e6 ? utils.formatBigNumber(Math.round(value)) : value.toFixed(precision);
};

/** Where the legend of the price pane ends. */
export const legendBottom = (upperRows = chart.getIndicators({ paneId: PRICE_PANE }).length) =>
  Math.max(TOP_INSET, look.hasOhlc ? ROW_HEIGHT : 0) + upperRows * ROW_HEIGHT;

addLayer('legend', ({ width }) => {
  const bars = chart.getDataList();
  const pointed = crosshair();
  const index = (pointed.paneId ? pointed.dataIndex : undefined) ?? bars.length - 1;
  const bar = bars[index] ?? bars.at(-1)!;
  ohlc.hidden = !look.hasOhlc;
  // The axis gets wider with the figures of the indicators' panes.
  if (address.isTrading) ohlc.style.right = `${chart.getSize()!.width - width}px`;
  ohlc.dataset.direction = bar.close < bar.open ? 'down' : 'up';
  OHLC.forEach((key, place) => setText(cells[place]!, formatPrice(bar[key])));

  const indicators = chart.getIndicators();
  for (const [indicator, { row }] of rows) {
    if (indicators.includes(indicator)) continue;
    row.remove();
    rows.delete(indicator);
  }
  let upperRows = 0;
  for (const indicator of indicators) {
    const { row, values } = rows.get(indicator) ?? addRow(indicator);
    const { paneId, figures, result } = indicator;
    const top = paneId === PRICE_PANE ? legendBottom(upperRows++) : (chart.getSize(paneId)?.top ?? 0);
    row.style.transform = `translateY(${top}px)`;
    const figuresAt = (result[index] ?? {}) as Record<string, unknown>;
    figures.forEach(({ key }, place) => setText(values[place]!, formatValue(figuresAt[key], indicator)));
  }
  return [];
});
