import { keepInView, NO_ZOOM, zoomAt } from './zoom';

test('what is under the fingers stays there, within the picture and its limits', () => {
  const point = { x: 100, y: -50 };
  const zoomed = zoomAt(NO_ZOOM, 2, point);
  expect(zoomed).toEqual({ scale: 2, x: -100, y: 50 });
  expect(zoomAt(zoomed, 0.5, point)).toEqual(NO_ZOOM);
  expect(zoomAt(zoomed, 100, point).scale).toBe(30);
  expect(keepInView({ scale: 2, x: -900, y: 50 }, { width: 360, height: 640 })).toEqual({
    scale: 2,
    x: -180,
    y: 50,
  });
});
