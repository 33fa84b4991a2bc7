/** @jest-environment jsdom */
import './desktop.web';

test('brings what the keyboard reaches into sight, but not what the focus returns to', () => {
  const scroll = (Element.prototype.scrollIntoView = jest.fn());
  document.body.innerHTML = '<button></button><button></button>';
  const [first, second] = document.querySelectorAll('button');
  first!.focus();
  scroll.mockClear();
  second!.focus();
  expect(scroll).toHaveBeenCalledTimes(1);
  // As when the window comes to the front again.
  second!.dispatchEvent(new FocusEvent('focusin', { bubbles: true }));
  expect(scroll).toHaveBeenCalledTimes(1);
});
