/** @jest-environment jsdom */
import './doubleTap.web';

const pressed = jest.fn();
document.body.innerHTML = '<div data-page="true"><p></p></div><div data-page="true"><input></div>';
const [text, field] = document.querySelectorAll('p, input') as unknown as [Element, HTMLElement];
for (const element of [text, field]) element.addEventListener('click', pressed);

/**
 * `detail` is the number of quick clicks, which browsers count only for a mouse. The click has no
 * `pointerType`, as in some browsers.
 */
const press = (element: Element, pointerType: string, detail: number, clientX = 0) => {
  const init = { bubbles: true, cancelable: true, detail, clientX };
  element.dispatchEvent(Object.assign(new MouseEvent('pointerdown', init), { pointerType }));
  const movesFocus = element.dispatchEvent(new MouseEvent('mousedown', init));
  pressed.mockClear();
  element.dispatchEvent(new MouseEvent('click', init));
  return { movesFocus, presses: pressed.mock.calls.length > 0 };
};

const nothing = { movesFocus: false, presses: false };
const all = { movesFocus: true, presses: true };

test.each([
  ['the second half of a double click in another page', 'mouse', 2, 0, nothing],
  ['a quick tap at the same place in another page', 'touch', 1, 5, nothing],
  ['a click of its own', 'mouse', 1, 0, all],
  ['a quick tap elsewhere', 'touch', 1, 90, all],
])('%s', (_name, pointerType, detail, x, effect) => {
  press(text, pointerType, 1);
  expect(press(field, pointerType, detail, x)).toEqual(effect);
});

test('quick presses in one page all count', () => {
  press(text, 'touch', 1);
  expect([2, 3, 4].map((count) => press(text, 'mouse', count))).toEqual([all, all, all]);
});
