/** What a layer covers can neither be reached nor read out. */
export const coveredProps = (covered: boolean): object => ({
  ref: (element: HTMLElement | null) => {
    if (element) element.inert = covered;
  },
});

/** Remembers where the focus is; the returned function gives it back once the layer has gone. */
export const lendFocus = () => {
  const owner = document.activeElement;
  return () => queueMicrotask(() => owner instanceof HTMLElement && owner.focus({ preventScroll: true }));
};

/** Moves the focus to a layer's dialog, unless one of its fields has taken it. */
export const takeFocus = (layer: unknown) => {
  if (!(layer instanceof HTMLElement) || layer.contains(document.activeElement)) return;
  const dialog = layer.querySelector<HTMLElement>('[role=dialog]') ?? layer;
  dialog.focus({ preventScroll: true });
};
