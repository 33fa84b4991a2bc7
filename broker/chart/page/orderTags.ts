import { openDialog } from './dialog';
import { button, el, icon, ICONS, setText, stage } from './dom';
import { COLORS } from './look';
import { type Line, money } from './orders';
import { formatPrice } from './prices';

/** What the orders' labels are made of, and the tag that stands for several orders, with its list. */

const NAMES = { entry: 'Order', sl: 'Stop Loss', tp: 'Take Profit' };

export const colorOf = ({ kind, side }: Line) => COLORS[kind === 'entry' ? side : kind];

const showAmount = (element: HTMLElement, amount: string) => {
  setText(element, amount);
  element.className = amount.startsWith('-') ? 'loss' : 'gain';
};

/** A line's name and amount, with a button to open it and one to remove it. */
export const createTag = (className: string, removeLine: (line: Line) => void) => {
  let line: Line;
  const [title, amount] = [el('b'), el('span')];
  const main = el('button', { type: 'button', className: 'main' }, title, amount);
  const remove = button('', () => removeLine(line), icon(ICONS.close), 'remove');
  const tag = el('div', { className }, main, remove);
  return {
    tag,
    main,
    /** `arrow` points to a line beyond the edge. */
    fill: (next: Line, arrow = '') => {
      line = next;
      const { kind, order, isPending, isEditing } = line;
      const name = `${NAMES[kind]} ${order?.ticket ?? 'baru'}`;
      setText(title, `${arrow}${line.title}`);
      showAmount(amount, line.amount);
      main.setAttribute('aria-label', `${name} di ${formatPrice(line.price)}`);
      remove.setAttribute('aria-label', `${kind === 'entry' && !isPending ? 'Tutup' : 'Hapus'} ${name}`);
      remove.hidden = !order || isEditing;
      tag.style.setProperty('--color', colorOf(line));
    },
  };
};

interface Actions {
  open: (line: Line) => void;
  remove: (line: Line) => void;
}

/** Updates the profits in the list of orders while it is open. */
export let updateList: ((lines: Line[]) => void) | undefined;

const openList = (lines: Line[], { open, remove }: Actions) => {
  const rows = lines.map(({ key }) => {
    const row = createTag('order', (line) => {
      close();
      remove(line);
    });
    const price = el('span', { className: 'price' });
    row.main.lastChild!.before(price);
    return { ...row, key, price };
  });
  const close = openDialog(`${lines.length} Order`, ...rows.map(({ tag }) => tag));
  updateList = (now) => {
    if (!rows[0]!.tag.isConnected) return void (updateList = undefined);
    for (const { key, tag, main, price, fill } of rows) {
      const line = now.find((one) => one.key === key);
      tag.hidden = !line;
      if (!line) continue;
      fill(line);
      setText(price, formatPrice(line.price));
      main.onclick = () => {
        close();
        open(line);
      };
    }
  };
  updateList(lines);
};

/** Stands for orders whose own labels would be stacked over the candles. */
export const createGroupTag = (actions: Actions) => {
  let lines: Line[] = [];
  const [count, total] = [el('b'), el('span')];
  const tag = button('', () => openList(lines, actions), count, 'label group');
  tag.append(total, icon(ICONS.list));
  stage.append(tag);
  return {
    fill: (next: Line[], arrow: string) => {
      lines = next;
      const gains = lines.flatMap(({ gain }) => gain ?? []);
      setText(count, `${arrow}${lines.length} ORDER`);
      showAmount(total, gains.length > 0 ? money(gains.reduce((sum, gain) => sum + gain, 0)) : '');
      tag.setAttribute('aria-label', `Lihat ${lines.length} order`);
    },
    place: (x: number, y: number) => {
      tag.style.transform = `translate(${x}px, ${Math.round(y)}px)`;
    },
    remove: () => tag.remove(),
  };
};
