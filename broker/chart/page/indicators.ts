import type { IndicatorCreate } from 'klinecharts';
import type { IndicatorPayload } from '@/model/chartMessages';
import { INDICATORS } from '../tools';
import { postToApp, postChanged } from './app';
import { chart, PRICE_PANE } from './chart';
import { openDialog } from './dialog';
import { el, stage } from './dom';
import { palette } from './look';
import { market } from './prices';

/** An indicator on the chart, as the app stores it. */
interface Study {
  id: string;
  name: string;
  params: number[];
}

const PANE_HEIGHT = 84;
/** The share of the chart's height that all indicator panes may take together. */
const PANES_SHARE = 0.45;
const MAX_PARAM = 500;
/** Indicators whose values are price differences, shown with one decimal more than prices. */
const IN_PRICE_UNITS = new Set(['MACD', 'AO', 'MTM', 'DMA']);
const COUNTS = new Set(['VOL', 'OBV']);

/** Where an oscillator counts as oversold and overbought. */
const BOUNDS: Partial<Record<string, [number, number]>> = {
  RSI: [30, 70],
  KDJ: [20, 80],
  CCI: [-100, 100],
  WR: [-80, -20],
};

/** Dashed lines at the bounds, which always stay in view. */
const boundLines = ([minValue, maxValue]: [number, number]): Omit<IndicatorCreate, 'name'> => ({
  minValue,
  maxValue,
  draw: ({ ctx, bounding, yAxis }) => {
    ctx.strokeStyle = palette().muted;
    ctx.setLineDash([3, 4]);
    ctx.beginPath();
    for (const value of [minValue, maxValue]) {
      const y = Math.round(yAxis.convertToPixel(value)) + 0.5;
      ctx.moveTo(0, y);
      ctx.lineTo(bounding.width, y);
    }
    ctx.stroke();
    // `false` makes the library draw the indicator as well.
    return false;
  },
});

const labelBounds = (paneId: string, bounds: [number, number]) =>
  chart.overrideYAxis({
    paneId,
    // The legend lies over the top.
    gap: { top: 0.3, bottom: 0.12 },
    createTicks: () =>
      bounds.map((value) => ({
        value,
        text: String(value),
        coord: chart.getYAxes({ paneId })[0]!.convertToPixel(value),
      })),
  });

let studies: Study[] = [];
let isHidden = false;

const toolOf = (name: unknown) => INDICATORS.find(({ value }) => value === name);
const isParam = (value: unknown) => typeof value === 'number' && value > 0 && value <= MAX_PARAM;
export const newId = () => Math.random().toString(36).slice(2, 10);

const sizePanes = () => {
  const panes = chart.getIndicators().filter(({ paneId }) => paneId !== PRICE_PANE);
  const height = Math.floor(Math.min(PANE_HEIGHT, (stage.clientHeight * PANES_SHARE) / panes.length));
  for (const { paneId } of panes) chart.setPaneOptions({ id: paneId, height });
};
addEventListener('resize', sizePanes);

const precisionOf = (name: string) => {
  if (toolOf(name)?.isUpper) return market.digits;
  if (IN_PRICE_UNITS.has(name)) return market.digits + 1;
  if (COUNTS.has(name)) return 0;
  return name === 'TRIX' || name === 'EMV' ? 4 : 2;
};

/** Hidden indicators are taken off the chart, or their empty panes would stay. */
const draw = () => {
  chart.removeIndicator();
  for (const { id, name, params } of isHidden ? [] : studies) {
    chart.createIndicator(
      {
        id,
        name,
        precision: precisionOf(name),
        ...(params.length > 0 && { calcParams: params }),
        ...(BOUNDS[name] && boundLines(BOUNDS[name])),
        ...(toolOf(name)?.isUpper && { paneId: PRICE_PANE }),
      },
      true,
    );
    if (BOUNDS[name]) labelBounds(chart.getIndicators({ id })[0]!.paneId, BOUNDS[name]);
  }
  sizePanes();
};

export const indicatorPayload = (): IndicatorPayload => ({
  bottomIndicator: studies.filter(({ name }) => !toolOf(name)?.isUpper),
  upperIndicator: studies.filter(({ name }) => toolOf(name)?.isUpper),
});

export const listIndicators = () => studies;

const setStudies = (next: Study[]) => {
  const added = next.filter(({ id }) => !studies.some((study) => study.id === id));
  studies = next;
  draw();
  for (const { id, name } of added) {
    postToApp({ event: 'study_change', data: { value: name } });
    postToApp({ event: 'study_event', data: id });
  }
  postToApp({ event: 'receive_indicator', payload: indicatorPayload() });
};

export const addIndicator = (name: unknown) => {
  const tool = toolOf(name);
  if (!tool) return;
  isHidden = false;
  setStudies([...studies, { id: newId(), name: tool.value, params: tool.params ?? [] }]);
  postChanged();
};

/** Without an id, removes all. */
export const removeIndicators = (id?: string) => {
  setStudies(id ? studies.filter((study) => study.id !== id) : []);
  postToApp({ event: 'remove_indicator' });
  postChanged();
};

export const hideIndicators = (hide: boolean) => {
  isHidden = hide;
  draw();
};

/** Restores the stored indicators that this page can draw. */
export const restoreIndicators = (stored: unknown) => {
  const { upperIndicator, bottomIndicator } = (stored ?? {}) as Partial<IndicatorPayload>;
  const records = [upperIndicator, bottomIndicator].flat() as (Partial<Study> | undefined)[];
  setStudies(
    records.flatMap((record) => {
      const tool = toolOf(record?.name);
      if (!record || !tool) return [];
      const params = Array.isArray(record.params) && record.params.every(isParam) ? record.params : [];
      return [{ id: String(record.id ?? newId()), name: tool.value, params }];
    }),
  );
};

const paramLabels = (name: string): string[] | undefined =>
  ({
    BOLL: ['Periode', 'Deviasi'],
    MACD: ['Periode cepat', 'Periode lambat', 'Periode sinyal'],
    SAR: ['Awal (%)', 'Langkah (%)', 'Maksimum (%)'],
    SMA: ['Periode', 'Bobot'],
  })[name];

export const editIndicator = (id: string) => {
  const indicator = chart.getIndicators({ id })[0];
  if (!indicator || indicator.calcParams.length === 0) return;
  const { name, calcParams } = indicator;
  const labels = calcParams.map(
    (_, index) => paramLabels(name)?.[index] ?? (calcParams.length > 1 ? `Periode ${index + 1}` : 'Periode'),
  );
  const inputs = calcParams.map((value, index) => {
    const step = labels[index]!.startsWith('Periode') ? '1' : '0.1';
    return el('input', {
      type: 'number',
      required: true,
      min: step,
      max: `${MAX_PARAM}`,
      step,
      value: `${value}`,
    });
  });
  const form = el(
    'form',
    {},
    ...inputs.map((input, index) => el('label', { className: 'row' }, labels[index]!, input)),
    el('button', { className: 'primary' }, 'Simpan'),
  );
  const close = openDialog(toolOf(name)!.title, form);
  form.addEventListener('submit', (event) => {
    event.preventDefault();
    const params = inputs.map((input) => input.valueAsNumber);
    setStudies(studies.map((study) => (study.id === id ? { ...study, params } : study)));
    postChanged();
    close();
  });
};
