import { View, type ViewProps } from 'react-native';

/** The cell of a FlashList, marked with its place in the list. */
export const ListCell = ({ index, ...props }: ViewProps & { index: number }) => (
  <View {...props} {...{ dataSet: { listIndex: index } }} />
);

const indexOf = (cell: HTMLElement) => Number(cell.dataset.listIndex);

/** Tab follows the document's order, which recycling shuffles. The focused cell stays, to keep the focus. */
const sortCells = (list: Element) => {
  const cells = [...list.querySelectorAll<HTMLElement>(':scope > [data-list-index]')];
  const sorted = cells.toSorted((one, other) => indexOf(one) - indexOf(other));
  if (sorted.every((cell, place) => cell === cells[place])) return;
  const focused = sorted.findIndex((cell) => cell.contains(document.activeElement));
  sorted[focused]?.before(...sorted.slice(0, focused));
  list.append(...sorted.slice(focused + 1));
};

// Sorted only when Tab is pressed, so that scrolling stays cheap.
document.addEventListener(
  'keydown',
  ({ key }) => {
    if (key !== 'Tab') return;
    const cells = [...document.querySelectorAll('[data-list-index]')];
    new Set(cells.map((cell) => cell.parentElement!)).forEach(sortCells);
  },
  { capture: true },
);
