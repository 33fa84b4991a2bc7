import { placeStep } from './placement';
import type { Step } from './types';

const stage = { width: 360, height: 640, insetTop: 24, insetBottom: 16 };
const text = { title: '', description: '' };

test.each([280, 600])('a picture %p high gives way to the card', (height) => {
  const { box, isCardBelow } = placeStep({ ...text, picture: { place: [20, 80, 320, height] } }, stage);
  expect(isCardBelow ? 640 - 16 - box.top - box.height : box.top - 24).toBeCloseTo(280);
});

test.each([
  ['in view', { px: 20, py: 100, width: 320, height: 90 }, false],
  ['too high for the card', { px: 20, py: 100, width: 320, height: 400 }, true],
  ['not on the page', undefined, true],
])('an element that is %s is or isn’t replaced by the picture', (_, measured, isPicture) => {
  const step: Step = { ...text, picture: { place: [20, 80, 320, 90] } };
  expect(placeStep(step, stage, measured).isPicture).toBe(isPicture);
});

test('a picture covers what it replaces, as far as that is in view', () => {
  const step: Step = { ...text, picture: { place: [20, 80, 320, 90] }, replaces: 'signalChart' };
  const topAt = (py: number) => placeStep(step, stage, { px: 20, py, width: 320, height: 100 }).box.top;
  expect([topAt(400), topAt(560), topAt(700)]).toEqual([405, 640 - 16 - 90, 24 + 80]);
});

test.each([
  ['is measured', { px: 30, py: 100, width: 80, height: 40 }, { left: 24, top: 94, width: 92, height: 52 }],
  ["isn't measured yet", undefined, { left: 0, top: 24, width: 0, height: 0 }],
  ['was scrolled away', { px: 30, py: -300, width: 80, height: 40 }, { top: 24, height: 0 }],
  ['fills the width', { px: 0, py: 100, width: 360, height: 40 }, { left: 4, width: 352 }],
])('the card stays in the window when its element %s', (_, measured, box) => {
  expect(placeStep(text, stage, measured)).toMatchObject({ box, isCardBelow: true });
});
