import { setCover } from './app';
import { button, el, icon, ICONS } from './dom';

const GUARD_MS = 300;

/** Opens a sheet over the chart. Returns a function that closes it. */
export const openDialog = (title: string, ...content: Node[]) => {
  const close = () => {
    backdrop.remove();
    setCover('dialog', false);
  };
  const sheet = el(
    'section',
    { className: 'sheet', tabIndex: -1 },
    el('header', {}, el('h1', {}, title), button('Tutup', close, icon(ICONS.close))),
    el('div', { className: 'content' }, ...content),
  );
  sheet.setAttribute('role', 'dialog');
  sheet.setAttribute('aria-label', title);
  const backdrop = el('div', { className: 'backdrop' }, sheet);
  backdrop.addEventListener('click', ({ target }) => target === backdrop && close());
  backdrop.addEventListener('keydown', ({ key }) => key === 'Escape' && close());

  // Catches the second tap of a double tap, which would press something in the sheet before it is seen.
  const guard = el('div', { className: 'guard' });
  backdrop.append(guard);
  setTimeout(() => guard.remove(), GUARD_MS);

  document.querySelector('.backdrop')?.remove();
  document.body.append(backdrop);
  sheet.focus({ preventScroll: true });
  setCover('dialog', true);
  return close;
};
