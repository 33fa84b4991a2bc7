import type { Overlay, OverlayCreate } from 'klinecharts';
import { DRAWING_TOOLS } from '../tools';
import { parseJson, setCover, postToApp, postChanged } from './app';
import { chart, forgetLastTap, hideCrosshair, hideHandles, PRICE_PANE, releaseDrawing } from './chart';
import { button, el, stage } from './dom';
import { registerDrawingTools } from './drawingTools';
import { newId } from './indicators';
import { COLORS } from './look';

/** A drawing, as the app stores it. */
interface Drawing {
  id: string;
  name: string;
  color: string;
  points: { timestamp?: number; value?: number }[];
}

const GROUP = { groupId: 'drawings' };
const INKS = {
  Biru: COLORS.accent,
  Hijau: COLORS.up,
  Merah: COLORS.down,
  Kuning: '#f2a33a',
  Ungu: '#9b6cf0',
};

registerDrawingTools();

/** The drawing in progress, and the selected one. Only the selected one can be moved. */
let unfinished: string | undefined;
let selected: string | undefined;
let hasMoved = false;

export const isDrawing = () => Boolean(unfinished ?? selected);

const titleOf = (name: unknown) => DRAWING_TOOLS.find(({ value }) => value === name)?.title;

const inked = (color: string) => {
  const area = { style: 'stroke_fill', color: `${color}22`, borderColor: color, borderSize: 1.5 } as const;
  return { extendData: color, styles: { line: { color, size: 1.5 }, polygon: area, circle: area } };
};

const bar = el('div', { className: 'drawing-bar', hidden: true });
stage.append(bar);

const showBar = (...content: Node[]) => {
  bar.replaceChildren(...content);
  bar.hidden = content.length === 0;
  stage.classList.toggle('drawing', !bar.hidden);
  setCover('drawing', !bar.hidden);
};

const showHint = ({ name, drawingMode, totalStep }: Overlay) => {
  const taps = totalStep > 2 ? `ketuk ${totalStep - 1} titik` : 'ketuk grafik';
  const hint = drawingMode === 'continuous' ? 'geser untuk menggambar' : taps;
  showBar(el('span', {}, `${titleOf(name)}: ${hint}`), button('Batal', cancel));
};

const recolor = (id: string, color: string) => {
  chart.overrideOverlay({ id, ...inked(color) });
  postChanged();
};

const select = (id?: string) => {
  if (selected) chart.overrideOverlay({ id: selected, lock: true });
  selected = id;
  if (!id) {
    hideHandles();
    return showBar();
  }
  chart.overrideOverlay({ id, lock: false });
  const inks = Object.entries(INKS).map(([label, color]) => {
    const swatch = el('span', { className: 'swatch' });
    swatch.style.background = color;
    return button(label, () => recolor(id, color), swatch);
  });
  showBar(
    ...inks,
    button('Hapus', () => removeDrawings(id), undefined, 'danger'),
    button('Selesai', () => select()),
  );
};

const cancel = () => {
  if (unfinished) chart.removeOverlay({ id: unfinished });
  unfinished = undefined;
  select();
};

const behaviour: Partial<OverlayCreate> = {
  ...GROUP,
  paneId: PRICE_PANE,
  onDrawEnd: ({ overlay: { id, name } }) => {
    unfinished = undefined;
    select(id);
    postToApp({ event: 'create_drawing', data: name });
    postToApp({ event: 'create_drawing_id', data: id });
    postChanged();
  },
  onClick: ({ overlay }) => select(overlay.id),
  onDeselected: ({ overlay }) => overlay.id === selected && select(),
  onPressedMoving: () => (hasMoved = true),
  // By default, the library deletes a drawing on a right click.
  onRightClick: (event) => event.preventDefault?.(),
};

for (const type of ['mouseup', 'touchend', 'touchcancel']) {
  addEventListener(type, () => {
    releaseDrawing();
    if (hasMoved) postChanged();
    hasMoved = false;
  });
}
for (const type of ['mousedown', 'touchstart'])
  addEventListener(type, () => unfinished && forgetLastTap(), true);

const finished = () => chart.getOverlays(GROUP).filter(({ id }) => id !== unfinished);

export const listDrawings = () =>
  finished().map(({ id, name, extendData, points }): Drawing => ({
    id,
    name,
    color: String(extendData),
    points: points.map(({ timestamp, value }) => ({ timestamp, value })),
  }));

export const hideDrawings = (hide: boolean) => {
  cancel();
  chart.overrideOverlay({ ...GROUP, visible: !hide });
};

export const startDrawing = (name: unknown) => {
  if (!titleOf(name)) return;
  hideDrawings(false);
  hideCrosshair();
  unfinished = newId();
  chart.createOverlay({ ...behaviour, ...inked(COLORS.accent), id: unfinished, name: String(name) });
  showHint(chart.getOverlays({ id: unfinished })[0]!);
};

/** Without an id, removes all. */
export const removeDrawings = (only?: string) => {
  cancel();
  for (const id of only ? [only] : finished().map((drawing) => drawing.id)) {
    chart.removeOverlay({ id });
    postToApp({ event: 'remove_drawing_id', data: id });
  }
  postChanged();
};

const isStored = (record: Partial<Drawing> | null): record is Drawing =>
  Boolean(titleOf(record?.name)) &&
  typeof record?.id === 'string' &&
  Array.isArray(record.points) &&
  record.points.length > 0 &&
  record.points.every((point) => typeof point?.value === 'number');

/** Replaces the drawings with the stored ones, except those that this page can't draw. */
export const restoreDrawings = (text: string) => {
  const stored = [parseJson(text)].flat().filter(isStored);
  const known = new Set(finished().map(({ id }) => id));
  cancel();
  chart.removeOverlay(GROUP);
  for (const { id, name, color, points } of stored) {
    const ink = Object.values(INKS).includes(color) ? color : COLORS.accent;
    chart.createOverlay({ ...behaviour, ...inked(ink), id, name, points, lock: true });
    if (!known.has(id)) postToApp({ event: 'read_have_drawing', data: { id, value: name } });
  }
};
