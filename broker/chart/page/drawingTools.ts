import {
  getOverlayClass,
  registerFigure,
  registerOverlay,
  type Coordinate,
  type LineAttrs,
  type OverlayFigure,
  type OverlayTemplate,
} from 'klinecharts';
import { DRAWING_TOOLS } from '../tools';

/** The hit distance in px. The library's 2 px are too few for a finger. */
const REACH = 14;

const distanceToSegment = (point: Coordinate, from: Coordinate, to: Coordinate) => {
  const [dx, dy] = [to.x - from.x, to.y - from.y];
  const along = ((point.x - from.x) * dx + (point.y - from.y) * dy) / (dx * dx + dy * dy || 1);
  const share = Math.max(0, Math.min(1, along));
  return Math.hypot(point.x - from.x - share * dx, point.y - from.y - share * dy);
};

registerFigure<LineAttrs | LineAttrs[]>({
  name: 'grip',
  draw: () => undefined,
  checkEventOn: (point, lines) =>
    [lines]
      .flat()
      .some(({ coordinates }) =>
        coordinates.slice(1).some((to, index) => distanceToSegment(point, coordinates[index]!, to) <= REACH),
      ),
});

const shape = (
  name: string,
  points: number,
  figure: (at: Coordinate[]) => OverlayFigure,
): OverlayTemplate => ({
  name,
  totalStep: points + 1,
  needDefaultPointFigure: true,
  createPointFigures: ({ coordinates }) => (coordinates.length > 1 ? figure(coordinates) : []),
});

const SHAPES = [
  shape('rectangle', 2, ([a, b]) => ({
    type: 'polygon',
    attrs: { coordinates: [a, { x: b!.x, y: a!.y }, b, { x: a!.x, y: b!.y }] },
  })),
  shape('triangle', 3, (coordinates) => ({ type: 'polygon', attrs: { coordinates } })),
  shape('circle', 2, ([a, b]) => ({
    type: 'circle',
    attrs: { ...a, r: Math.hypot(b!.x - a!.x, b!.y - a!.y) },
  })),
];

/** On the left, the texts of a drawing's levels would lie under the legend and the orders' labels. */
const levelsAtRight = (figure: OverlayFigure, width: number): OverlayFigure =>
  figure.type === 'text' && Array.isArray(figure.attrs)
    ? {
        ...figure,
        attrs: figure.attrs.map((text: object) => ({ ...text, x: width, align: 'right' })),
        // Lets the latest candles show through.
        styles: { backgroundColor: 'transparent' },
      }
    : figure;

/** One of the library's tools, with a wider hit area around its lines. */
const withGrips = (name: string): OverlayTemplate => {
  const tool = new (getOverlayClass(name)!)();
  return {
    name,
    totalStep: tool.totalStep,
    drawingMode: tool.drawingMode,
    needDefaultPointFigure: tool.needDefaultPointFigure,
    performEventPressedMove: tool.performEventPressedMove,
    performEventMoveForDrawing: tool.performEventMoveForDrawing,
    createPointFigures: (params) => {
      const figures = [tool.createPointFigures!(params)].flat();
      const lines = figures.filter(({ type }) => type === 'line');
      const grips = lines.map(({ attrs }) => ({ type: 'grip', attrs }));
      return [...figures.map((figure) => levelsAtRight(figure, params.bounding.width)), ...grips];
    },
  };
};

export const registerDrawingTools = () => {
  for (const { value } of DRAWING_TOOLS)
    registerOverlay(SHAPES.find(({ name }) => name === value) ?? withGrips(value));
};
