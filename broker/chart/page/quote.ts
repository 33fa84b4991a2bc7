import { address } from './address';
import { postToApp } from './app';
import { addLayer, chart, crosshair, hideCrosshair, PRICE_PANE, priceAt, yOf } from './chart';
import { button, el, icon, ICONS, setText, stage } from './dom';
import { isDrawing } from './drawings';
import { axisTag, COLORS, levelLine, look, palette } from './look';
import { orderState } from './orderLines';
import { formatPrice, market, onTick, quoteHeights } from './prices';

/** The bid and the ask, the button for a pending order at the crosshair, and the way back to the last bar. */

let picked = 0;
const pickedText = el('b');
const pick = button(
  'Pending Order',
  () => {
    postToApp({ event: 'request_order', price: picked });
    pick.hidden = true;
    hideCrosshair();
  },
  icon(ICONS.plus),
  'pick',
);
pick.append(pickedText);

const latest = button('Ke harga terakhir', () => chart.scrollToRealTime(250), icon(ICONS.latest), 'latest');
pick.hidden = latest.hidden = true;
stage.append(pick, latest);

const placePick = () => {
  const { paneId, y } = crosshair();
  const { selected, proposal } = orderState();
  const canPick = address.isTrading && !isDrawing() && !selected && !proposal;
  const isPointed = paneId === PRICE_PANE && y !== undefined;
  // The crosshair disappears when the mouse moves onto the button.
  pick.hidden = !canPick || !(isPointed || (!pick.hidden && pick.matches(':hover')));
  if (pick.hidden) return;
  if (isPointed) picked = onTick(priceAt(y));
  setText(pickedText, formatPrice(picked));
  pick.setAttribute('aria-label', `Pending Order di ${formatPrice(picked)}`);
  pick.style.transform = `translateY(${isPointed ? y : yOf(picked)}px)`;
};

const repaint = addLayer(
  'quote',
  ({ width, height }) => {
    placePick();
    latest.hidden = chart.getVisibleRange().to >= chart.getDataList().length;
    latest.style.transform = `translate(${width - 40}px, ${height - 40}px)`;
    const across = (price: number, color: string) =>
      levelLine(
        [
          [0, yOf(price)],
          [width, yOf(price)],
        ],
        color,
        [2, 3],
      );
    return [
      across(market.bid, palette().muted),
      ...(look.hasAskLine ? [across(market.ask, COLORS.buy)] : []),
      ...(pick.hidden ? [] : [across(picked, COLORS.tp)]),
    ];
  },
  ({ width }) => {
    const { bid, ask } = quoteHeights();
    return [
      ...(look.hasAskLine ? [axisTag(formatPrice(market.ask), ask, width, COLORS.buy)] : []),
      axisTag(formatPrice(market.bid), bid, width, palette().ink, palette().ground),
    ];
  },
);
pick.addEventListener('mouseleave', repaint);
