/** @jest-environment jsdom */
import { rememberPress, saveFocus, takeFocus } from './focus.web';

/** Adds a layer with one button, which covers the others. The returned function closes it. */
const open = (name: string) => {
  for (const covered of document.body.children) covered.setAttribute('inert', '');
  const layer = document.createElement('div');
  layer.innerHTML = `<div role="dialog" tabindex="-1" aria-label="${name}"><button>${name} button</button></div>`;
  const restoreFocus = saveFocus();
  document.body.append(layer);
  takeFocus(layer);
  return async () => {
    layer.remove();
    document.body.lastElementChild?.removeAttribute('inert');
    restoreFocus();
    await Promise.resolve();
  };
};
const focused = () =>
  document.activeElement?.getAttribute('aria-label') ?? document.activeElement?.textContent;
const press = () => document.activeElement?.querySelector('button')?.focus();

test('the focus returns through sheets that led to one another', async () => {
  const closePage = open('page');
  press();
  const closeFirst = open('first');
  press();
  const closeSecond = open('second');
  expect(focused()).toBe('second');
  await closeFirst();
  expect(focused()).toBe('second');
  await closeSecond();
  expect(focused()).toBe('page button');
  await closePage();
});

test('a sheet that opened under another has the focus after that one', async () => {
  const closeLower = open('lower');
  (document.activeElement as HTMLElement).blur();
  const closeUpper = open('upper');
  await closeUpper();
  expect(focused()).toBe('lower');
  await closeLower();
});

test('a notice leads back to the button that sent the form, though it was disabled meanwhile', async () => {
  const closePage = open('page');
  press();
  rememberPress({ currentTarget: document.activeElement });
  (document.activeElement as HTMLElement).blur();
  const closeNotice = open('notice');
  await closeNotice();
  expect(focused()).toBe('page button');
  await closePage();
});
