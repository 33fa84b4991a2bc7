import type { AxisRange } from 'klinecharts';
import { postToApp } from './app';
import { addLayer, chart, hideCrosshair, TOP_INSET, PRICE_PANE, priceAt, yOf } from './chart';
import { el, stage } from './dom';
import { legendBottom } from './legend';
import { axisTag, levelLine, TAG_HEIGHT } from './look';
import { group, type Line, linesOf, type OrderState, spread } from './orders';
import { colorOf, createGroupTag, createTag, updateList } from './orderTags';
import { formatPrice, market, onTick, quoteHeights } from './prices';

/** The library paints the lines; their labels are HTML and handle the touches. */

const LABEL_PITCH = 28;
const LABEL_LEFT = 8;
const FEW_LINES = 6;
/** A press that moves further than this, in px, is a drag. */
const SLOP = 5;
const REPORT_EVERY_MS = 120;
/** How long a line that was dragged without a sheet waits for the app to open one. */
const SHEET_WAIT_MS = 2500;

let state: OrderState = { orders: [], levelsOf: 'none' };
let lines: Line[] = [];
/** The line that is being dragged, or was dropped and waits for its sheet. */
let held: { key: string; price: number } | undefined;
let isDragging = false;
let heldTimer: ReturnType<typeof setTimeout> | undefined;

export const orderState = () => state;

let fitted: number[] = [];
let range: AxisRange | undefined;

/** Fits the price scale to the focused order. The scale doesn't change during a drag. */
export const fitScale = () =>
  chart.overrideYAxis({
    paneId: PRICE_PANE,
    // The app's hint lies over the top while an order is in focus.
    gap: TOP_INSET > 0 ? { top: fitted.length ? 0.42 : 0.26, bottom: 0.26 } : { top: 0.2, bottom: 0.15 },
    createRange: ({ defaultRange }) => {
      if (isDragging && range) return range;
      const [from, to] = [Math.min(defaultRange.from, ...fitted), Math.max(defaultRange.to, ...fitted)];
      range = {
        from,
        to,
        range: to - from,
        realFrom: from,
        realTo: to,
        realRange: to - from,
        displayFrom: from,
        displayTo: to,
        displayRange: to - from,
      };
      return range;
    },
  });

export const setOrderState = (change: Partial<OrderState>) => {
  state = { ...state, ...change };
  const prices = linesOf(state, market, held).flatMap(({ isFocused, price }) => (isFocused ? [price] : []));
  if (!isDragging && String(prices) !== String(fitted)) {
    fitted = prices;
    fitScale();
  }
  repaint();
};

const tellMove = ({ key, kind }: Line, price: number) => {
  const levelOf = (level: 'sl' | 'tp') =>
    level === kind ? price : (lines.find((line) => line.key === key.replace(kind, level))?.price ?? 0);
  if (kind === 'entry') postToApp({ event: 'move_pending_order', data: { price } });
  else postToApp({ event: 'move_sltp', data: { sl: levelOf('sl'), tp: levelOf('tp') } });
};

const letGo = () => {
  clearTimeout(heldTimer);
  held = undefined;
};

const move = (line: Line, price: number) => {
  letGo();
  tellMove(line, price);
  setOrderState({ draft: { ...state.draft, [line.kind]: price } });
};

/** Applies the levels from the app's sheet. A sheet opened by a drag gets the new price once it is loaded. */
export const setDraft = (levels: OrderState['draft']) => {
  setOrderState({ draft: { ...state.draft, ...levels } });
  const line = lines.find(({ key }) => key === held?.key);
  if (!line || isDragging) return;
  clearTimeout(heldTimer);
  heldTimer = setTimeout(() => move(line, line.price), REPORT_EVERY_MS);
};

/** Called when the app's sheet has closed. */
export const endEditing = (change: Partial<OrderState>) => {
  letGo();
  isDragging = false;
  setOrderState({ selected: undefined, draft: undefined, estimates: undefined, ...change });
};

const tapOf = (order: NonNullable<Line['order']>) => ({
  data: order,
  price: order.open_price,
  lot: order.volume,
});

const openSheet = (
  { order, kind, isEditing }: Line,
  event: 'edit_order' | 'edit_sltp' = kind === 'entry' ? 'edit_order' : 'edit_sltp',
) => {
  if (!order || isEditing) return;
  hideCrosshair();
  setOrderState({ selected: order.ticket, levelsOf: order.ticket, draft: undefined, estimates: undefined });
  postToApp({ event, ...tapOf(order) });
};

const remove = ({ order, kind }: Line) => {
  if (!order) return;
  if (kind === 'entry') return postToApp({ event: 'close_order', ...tapOf(order) });
  const event = state.levelsOf === 'all' ? 'close_sltp_multiple' : 'close_sltp';
  postToApp({ event, type: kind === 'sl' ? 'SL' : 'TP', ...tapOf(order) });
};

const drop = (line: Line, price: number) => {
  isDragging = false;
  if (line.isEditing) return move(line, price);
  heldTimer = setTimeout(() => endEditing({}), SHEET_WAIT_MS);
  openSheet(line, 'edit_sltp');
};

const withinPane = (y: number) => Math.max(0, Math.min(chart.getSize(PRICE_PANE)!.height, y));

/** Returns a function that tells whether the last press was a drag. */
const makeDraggable = (handle: HTMLElement, current: () => Line) => {
  let press: { pointerId: number; y: number; lineY: number; price: number } | undefined;
  let wasDragged = false;
  let reportedAt = 0;

  handle.addEventListener('pointerdown', ({ pointerId, clientY, button: mouseButton }) => {
    wasDragged = false;
    const { isMovable, price } = current();
    if (!isMovable || mouseButton !== 0 || isDragging) return;
    handle.setPointerCapture(pointerId);
    press = { pointerId, y: clientY, lineY: withinPane(yOf(price)), price };
  });
  handle.addEventListener('pointermove', ({ pointerId, clientY, timeStamp }) => {
    if (press?.pointerId !== pointerId) return;
    if (!wasDragged && Math.abs(clientY - press.y) < SLOP) return;
    if (!wasDragged) {
      letGo();
      wasDragged = isDragging = true;
    }
    if (!isDragging) return;
    const line = current();
    const y = withinPane(press.lineY + clientY - press.y);
    held = { key: line.key, price: onTick(priceAt(y)) };
    repaint();
    if (!line.isEditing || timeStamp - reportedAt < REPORT_EVERY_MS) return;
    reportedAt = timeStamp;
    tellMove(line, held.price);
  });
  const release = ({ type, pointerId }: PointerEvent) => {
    if (press?.pointerId !== pointerId) return;
    const { price } = press;
    press = undefined;
    if (!isDragging || !held) return;
    if (type === 'pointerup') return drop(current(), held.price);
    isDragging = false;
    if (current().isEditing) return move(current(), price);
    letGo();
    repaint();
  };
  handle.addEventListener('pointerup', release);
  handle.addEventListener('pointercancel', release);
  return () => wasDragged;
};

const createLabel = (first: Line) => {
  let line = first;
  let [width, measured, arrow] = [0, '', ''];
  const { tag: label, main, fill } = createTag('label', remove);
  // The whole line is draggable only while it is edited; otherwise a pan would move it.
  const strip = el('div', { className: 'strip' });
  stage.append(strip, label);

  makeDraggable(strip, () => line);
  const wasDragged = makeDraggable(main, () => line);
  main.addEventListener('click', ({ detail }) => {
    if (detail === 0 || !wasDragged()) openSheet(line);
  });
  main.addEventListener('keydown', ({ key }) => {
    const ticks = { ArrowUp: 10, ArrowDown: -10 }[key];
    if (ticks && line.isEditing && line.isMovable) move(line, onTick(line.price + ticks * market.tick));
  });

  return {
    fill: (next: Line, nextArrow: string) => {
      [line, arrow] = [next, nextArrow];
      fill(line, arrow);
      strip.hidden = !(line.isEditing && line.isMovable);
      label.classList.toggle('movable', line.isMovable);
      label.classList.toggle('editing', line.isEditing);
    },
    /** Digits are equally wide, so the label is measured only when its length changes. */
    width: () => {
      const shape = `${arrow}${line.title}${line.amount.length}${label.className}${document.fonts.status}`;
      if (shape !== measured || width === 0) [width, measured] = [label.offsetWidth, shape];
      return width;
    },
    place: (x: number, y: number, lineY: number, paneWidth: number) => {
      label.style.transform = `translate(${x}px, ${Math.round(y)}px)`;
      strip.style.transform = `translateY(${lineY}px)`;
      strip.style.width = `${paneWidth}px`;
    },
    remove: () => {
      label.remove();
      strip.remove();
    },
  };
};

interface Shown {
  line: Line;
  y: number;
  isInside: boolean;
}

let tagged: Shown[] = [];
const labels = new Map<string, ReturnType<typeof createLabel>>();
const groupTags: ReturnType<typeof createGroupTag>[] = [];

/** Whether the label of an off-screen line sticks to the edge, so that it can still be tapped. */
const staysAtEdge = ({ key, kind, isFocused, isDimmed }: Line) =>
  kind === 'entry' || isFocused || key === held?.key || (!isDimmed && lines.length <= FEW_LINES);

const arrowOf = (ones: Shown[]) =>
  ones.some(({ isInside }) => isInside) ? '' : ones[0]!.y < 0 ? '▲ ' : '▼ ';

const dashesOf = ({ kind, isPending }: Line) => (kind === 'entry' && !isPending ? undefined : [5, 3]);

/** Decides which lines get a label, and which of them share one. */
const groupLabels = (shown: Shown[], top: number, bottom: number) => {
  const free = shown.filter(({ line }) => !line.isDimmed);
  if (free.some(({ line }) => line.isFocused)) return free.map((one) => [one]);
  const isHeld = ({ line }: Shown) => line.key === held?.key;
  const split = (ones: Shown[]) => group(ones, LABEL_PITCH, top, bottom);
  const rest = free.filter((one) => !isHeld(one));
  const all = split(rest);
  const isCrowded = all.some(({ length }) => length > 1);
  // When there isn't room for all, a stop loss or take profit gets its label only after a tap on the order.
  return [
    ...(isCrowded ? split(rest.filter(({ line }) => line.kind === 'entry')) : all),
    ...free.filter(isHeld).map((one) => [one]),
  ];
};

const removeLabels = (labelled: Shown[]) => {
  for (const [key, label] of labels) {
    if (labelled.some(({ line }) => line.key === key)) continue;
    label.remove();
    labels.delete(key);
    if (key === held?.key) {
      isDragging = false;
      letGo();
    }
  }
};

const paint = ({ width, height }: { width: number; height: number }) => {
  lines = linesOf(state, market, held);
  updateList?.(lines);
  const shown = lines
    .map((line) => ({ line, y: yOf(line.price) }))
    .map((one) => ({ ...one, isInside: one.y >= 0 && one.y <= height }))
    .filter(({ line, isInside }) => isInside || staysAtEdge(line))
    .sort((one, other) => one.y - other.y || one.line.key.localeCompare(other.line.key));

  const isFocused = lines.some((line) => line.isFocused);
  const top = Math.min(legendBottom(isFocused ? 0 : undefined), height / 3) + LABEL_PITCH / 2;
  const bottom = height - LABEL_PITCH / 2;
  const middleOf = (ones: Shown[]) =>
    ones.reduce((sum, { y }) => sum + Math.max(top, Math.min(bottom, y)), 0) / ones.length;
  const tags = groupLabels(shown, top, bottom)
    .map((ones) => ({ ones, y: middleOf(ones) }))
    .sort((one, other) => one.y - other.y);
  const places = spread(
    tags.map(({ y }) => y),
    LABEL_PITCH,
    top,
    bottom,
  );
  const across = ({ y }: Shown, color: string, dashes?: number[]) =>
    levelLine(
      [
        [0, y],
        [width, y],
      ],
      color,
      dashes,
    );

  const labelled = tags.flatMap(({ ones }) => (ones.length === 1 ? ones : []));
  removeLabels(labelled);
  while (groupTags.length > tags.length - labelled.length) groupTags.pop()!.remove();
  let groups = 0;
  const figures = shown
    .filter((one) => !tags.some(({ ones }) => ones.includes(one)))
    .map((one) => across(one, `${colorOf(one.line)}55`, [4, 4]));
  tags.forEach(({ ones }, index) => {
    const place = places[index]!;
    const [{ line, y, isInside }] = ones as [Shown];
    if (ones.length > 1) {
      const tag = (groupTags[groups++] ??= createGroupTag({ open: openSheet, remove }));
      tag.fill(
        ones.map((one) => one.line),
        arrowOf(ones),
      );
      tag.place(LABEL_LEFT, place);
      for (const one of ones)
        if (one.isInside) figures.push(across(one, `${colorOf(one.line)}aa`, dashesOf(one.line)));
      return;
    }
    if (!labels.has(line.key)) labels.set(line.key, createLabel(line));
    const label = labels.get(line.key)!;
    label.fill(line, arrowOf(ones));
    const end = LABEL_LEFT + label.width();
    label.place(LABEL_LEFT, place, y, width);
    if (!isInside) return;
    const points: [number, number][] = [
      [end, place],
      [end + 12, y],
      [width, y],
    ];
    figures.push(levelLine(points, colorOf(line), dashesOf(line)));
  });
  tagged = labelled.filter(({ isInside }) => isInside);
  return figures;
};

/** Paints the prices of the labelled lines, as far as there is room above and below the bid and the ask. */
const paintAxis = ({ width, height }: { width: number; height: number }) => {
  const tags = (side: Shown[], top: number, bottom: number) => {
    const places = spread(
      side.map(({ y }) => y),
      TAG_HEIGHT,
      top,
      bottom,
    );
    return side.map(({ line }, index) =>
      axisTag(formatPrice(line.price), places[index]!, width, colorOf(line)),
    );
  };
  const roomFor = (space: number) => Math.max(0, Math.floor(space / TAG_HEIGHT) + 1);
  const { bid, ask } = quoteHeights();
  const [top, bottom] = [TAG_HEIGHT / 2, height - TAG_HEIGHT / 2];
  const [lowest, highest] = [Math.min(bottom, ask - TAG_HEIGHT), Math.max(top, bid + TAG_HEIGHT)];
  const above = tagged.filter(({ y }) => y < bid);
  const below = tagged.filter(({ y }) => y >= bid);
  return [
    ...tags(above.slice(Math.max(0, above.length - roomFor(lowest - top))), top, lowest),
    ...tags(below.slice(0, roomFor(bottom - highest)), highest, bottom),
  ];
};

const repaint = addLayer('orders', paint, paintAxis);
fitScale();
