import { CHART_TYPE } from '@/model/chartMessages';
import { DRAWING_TOOLS, groupsOf, INDICATORS } from '../tools';
import { FRAME_LABELS } from './address';
import { resetView } from './chart';
import { openDialog } from './dialog';
import { button, el, icon, ICONS } from './dom';
import { startDrawing } from './drawings';
import { addIndicator } from './indicators';
import { look, setLook } from './look';
import { fitScale } from './orderLines';
import { showChartType, showTimeFrame, timeFrame } from './prices';

const SWITCHES = [
  ['hasGrid', 'Garis kisi'],
  ['hasAskLine', 'Garis harga ask'],
  ['hasExtremes', 'Harga tertinggi & terendah'],
  ['hasOhlc', 'Nilai OHLC'],
] as const;

export const openProperties = () => {
  const switches = SWITCHES.map(([key, title]) => {
    const input = el('input', { type: 'checkbox', checked: look[key] });
    input.setAttribute('role', 'switch');
    input.addEventListener('change', () => setLook({ [key]: input.checked }));
    return el('label', { className: 'row' }, title, input);
  });
  const reset = () => {
    resetView();
    fitScale();
    close();
  };
  const close = openDialog(
    'Pengaturan Grafik',
    ...switches,
    button('Atur Ulang Skala', reset, undefined, 'outlined'),
  );
};

interface Choice<Value> {
  value: Value;
  title: string;
  icon?: string;
}

const openMenu = <Value>(
  title: string,
  groups: (readonly [string, Choice<Value>[]])[],
  choose: (value: Value) => void,
  current?: Value,
) => {
  const row = (choice: Choice<Value>) => {
    const element = button(choice.title, () => {
      close();
      choose(choice.value);
    });
    element.className = 'choice';
    element.setAttribute('aria-current', String(choice.value === current));
    if (choice.icon) element.prepend(icon(choice.icon));
    return element;
  };
  const close = openDialog(
    title,
    ...groups.flatMap(([name, choices]) => [...(name ? [el('h2', {}, name)] : []), ...choices.map(row)]),
  );
};

const TYPES = [
  { value: CHART_TYPE.line, title: 'Line Chart' },
  { value: CHART_TYPE.bars, title: 'Bars Chart' },
  { value: CHART_TYPE.area, title: 'Area' },
  { value: CHART_TYPE.candles, title: 'Candlestick' },
  { value: CHART_TYPE.heikenAshi, title: 'Heiken Ashi' },
];

/** For the full-screen chart, where the app has no tool bar. */
export const showToolBar = () => {
  const mark = () =>
    frames.forEach((frame, index) =>
      frame.setAttribute('aria-pressed', String(FRAME_LABELS[index]![0] === timeFrame())),
    );
  const frames = FRAME_LABELS.map(([frame, label]) =>
    button(label, () => {
      void showTimeFrame(frame);
      mark();
    }),
  );
  mark();
  const tools = [
    button(
      'Tipe Grafik',
      () => openMenu('Chart Type', [['', TYPES]], showChartType, look.type),
      icon(ICONS.candles),
    ),
    button(
      'Indikator',
      () => openMenu('Indikator', groupsOf(INDICATORS), addIndicator),
      icon(ICONS.indicator),
    ),
    button('Drawing', () => openMenu('Drawing', groupsOf(DRAWING_TOOLS), startDrawing), icon(ICONS.drawing)),
    button('Pengaturan Grafik', openProperties, icon(ICONS.settings)),
  ];
  const row = el('div', {}, ...frames);
  const place = el('div', { className: 'frames' }, row);
  const showHints = () => {
    place.classList.toggle('before', row.scrollLeft > 8);
    place.classList.toggle('after', row.scrollWidth - row.clientWidth - row.scrollLeft > 8);
  };
  row.addEventListener('scroll', showHints);
  new ResizeObserver(showHints).observe(row);
  document.body.prepend(el('nav', {}, place, ...tools));
};
