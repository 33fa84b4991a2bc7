type Props<Tag extends keyof HTMLElementTagNameMap> = Partial<Omit<HTMLElementTagNameMap[Tag], 'style'>>;

export const el = <Tag extends keyof HTMLElementTagNameMap>(
  tag: Tag,
  props: Props<Tag> = {},
  ...children: (Node | string)[]
) => {
  const element: HTMLElementTagNameMap[Tag] = Object.assign(document.createElement(tag), props);
  element.append(...children);
  return element;
};

export const button = (
  label: string,
  onclick: () => void,
  content: Node | string = label,
  className = '',
) => {
  const element = el('button', { type: 'button', onclick, className }, content);
  if (content !== label) element.setAttribute('aria-label', label);
  return element;
};

export const ICONS = {
  close: 'M6 6l12 12M18 6 6 18',
  plus: 'M12 5v14M5 12h14',
  latest: 'M6 6l6 6-6 6M13 6l6 6-6 6',
  candles: 'M8 3v4M8 15v5M6 7h4v8H6zM16 5v5M16 17v4M14 10h4v7h-4z',
  indicator: 'M3 15l5-6 4 4 4-7 5 4M4 20v-1M9 20v-4M14 20v-3M19 20v-5',
  drawing: 'M4 20l1-4L16 5l3 3L8 19zM14 7l3 3',
  list: 'M8 6h12M8 12h12M8 18h12M4 6h.1M4 12h.1M4 18h.1',
  settings: 'M4 7h9M17 7h3M4 17h3M11 17h9M13 5h4v4h-4zM7 15h4v4H7z',
};

export const icon = (path: string) => {
  const holder = el('span', { className: 'icon' });
  holder.innerHTML = `<svg viewBox="0 0 24 24" aria-hidden="true"><path d="${path}"/></svg>`;
  return holder;
};

/** Skips an unchanged text, to avoid a new layout. */
export const setText = (element: HTMLElement, text: string) => {
  if (element.textContent !== text) element.textContent = text;
};

export const canvases = el('div', { className: 'canvases' });
/** The chart with its HTML controls on top. */
export const stage = el('main', {}, canvases);
document.body.append(stage);
