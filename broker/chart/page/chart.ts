import {
  init,
  registerOverlay,
  type Crosshair,
  type OverlayCreateFiguresCallbackParams,
  type OverlayFigure,
} from 'klinecharts';
import { address } from './address';
import { canvases } from './dom';
import { formatDate, timeTicks } from './timeAxis';

export const PRICE_PANE = 'candle_pane';

export const chart = init(canvases, {
  formatter: { formatDate },
  thousandsSeparator: { sign: '' },
  decimalFold: { threshold: 99 },
  layout: { barSpaceLimit: { min: 2, max: 40 }, pane: { minHeight: 16, dragEnabled: false } },
})!;
chart.overrideXAxis({ createTicks: ({ bounding }) => timeTicks(chart, bounding.width) });

const RIGHT_MARGIN = 36;
const BAR_SPACE = 7;

export const resetView = () => {
  chart.setBarSpace(BAR_SPACE);
  chart.setOffsetRightDistance(RIGHT_MARGIN);
};
resetView();
chart.setLeftMinVisibleBarCount(12);
chart.setRightMinVisibleBarCount(12);

type SetOverlayInfo = (info: object, onEnter: () => void, onLeave: () => void) => void;

/** Private API of the library, which is why its version is pinned. */
const internals = chart as unknown as {
  getChartStore: () => {
    getCrosshair: () => Crosshair;
    setCrosshair: () => void;
    setPressedOverlayInfo: (info: object) => void;
    setClickOverlayInfo: SetOverlayInfo;
    setHoverOverlayInfo: SetOverlayInfo;
  };
  _chartEvent: {
    _touchCoordinate: unknown;
    _event: { _resetTapTimeout: () => void; _resetClickTimeout: () => void };
  };
};
const { _chartEvent: gestures } = internals;

export const crosshair = () => internals.getChartStore().getCrosshair();

export const hideCrosshair = () => {
  Object.assign(gestures, { _touchCoordinate: null });
  internals.getChartStore().setCrosshair();
};

/** The library swallows a tap that follows another within half a second. */
export const forgetLastTap = () => {
  const { _event: taps } = gestures;
  for (const reset of ['_resetTapTimeout', '_resetClickTimeout'] as const) taps[reset]();
};

const NO_DRAWING = {
  paneId: PRICE_PANE,
  overlay: null,
  figureType: 'none',
  figureIndex: -1,
  figure: null,
};

/** The library keeps dragging a drawing that was released outside its pane, so the next pan would move it. */
export const releaseDrawing = () => internals.getChartStore().setPressedOverlayInfo(NO_DRAWING);

/** The library shows the handles of the drawing that was tapped last until another place is tapped. */
export const hideHandles = () => {
  const store = internals.getChartStore();
  store.setClickOverlayInfo(
    NO_DRAWING,
    () => {},
    () => {},
  );
  store.setHoverOverlayInfo(
    NO_DRAWING,
    () => {},
    () => {},
  );
};

export const yOf = (price: number) => chart.getYAxes({ paneId: PRICE_PANE })[0]!.convertToPixel(price);
export const priceAt = (y: number) => chart.getYAxes({ paneId: PRICE_PANE })[0]!.convertFromPixel(y);

type Painter = (size: { width: number; height: number }) => OverlayFigure[];

/**
 * Adds a layer that is repainted with the price pane and its axis. `paint` also moves the HTML elements that
 * follow prices. Returns a function that requests a repaint.
 */
export const addLayer = (name: string, paint: Painter, paintAxis?: Painter) => {
  const inert =
    (painter?: Painter) =>
    ({ bounding }: OverlayCreateFiguresCallbackParams<unknown>) =>
      chart.getDataList().length > 0 && painter
        ? painter(bounding).map((figure) => ({ ...figure, ignoreEvent: true }))
        : [];
  registerOverlay({ name, createPointFigures: inert(paint), createYAxisFigures: inert(paintAxis) });
  chart.createOverlay({ name, id: name, paneId: PRICE_PANE, lock: true, points: [{ value: 0 }] });
  let version = 0;
  return () => void chart.overrideOverlay({ id: name, extendData: ++version });
};

/** The app's buttons float over this part of the product page's chart. */
export const TOP_INSET = address.isTrading ? 44 : 0;
