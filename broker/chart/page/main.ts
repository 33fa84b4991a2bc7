import type { TradeOrder } from '@/model/market';
import { address, chartTypeOf, timeFrameOf } from './address';
import { listen, postToApp } from './app';
import { hideDrawings, listDrawings, removeDrawings, restoreDrawings, startDrawing } from './drawings';
import {
  addIndicator,
  hideIndicators,
  indicatorPayload,
  listIndicators,
  removeIndicators,
  restoreIndicators,
} from './indicators';
import { FONT, setLook } from './look';
import { openProperties, showToolBar } from './menus';
import { endEditing, orderState, setDraft, setOrderState } from './orderLines';
import { showChartType, showTimeFrame, whenReady } from './prices';
import './quote';

const ordersIn = (list?: TradeOrder[]) => (Array.isArray(list) ? list : []);
const level = (value: unknown) => Number(value) || 0;

const showAllLevels = ({ payload }: { payload: TradeOrder[] }) =>
  setOrderState({ orders: ordersIn(payload), levelsOf: 'all' });

const hideAll = (hide: boolean) => {
  hideDrawings(hide);
  hideIndicators(hide);
};

const changeProposal = (change: object) => {
  const { proposal } = orderState();
  if (proposal) setOrderState({ proposal: { ...proposal, ...change } });
};

listen({
  theme: ({ payload }) => setLook({ isDark: payload === 'Dark' }),
  change_theme_order: () => setOrderState({}),
  change_interval: ({ payload }) => void showTimeFrame(timeFrameOf(payload)),
  change_bar: ({ payload }) => showChartType(chartTypeOf(payload)),
  action_execute: ({ payload }) => payload === 'chartProperties' && openProperties(),

  indicator_tools: ({ payload }) => addIndicator(payload),
  drawing_tools: ({ payload }) => startDrawing(payload),
  hide_drawing: () => hideDrawings(true),
  show_drawing: () => hideDrawings(false),
  hide_indicator: () => hideIndicators(true),
  show_indicator: () => hideIndicators(false),
  hide_all: () => hideAll(true),
  show_all: () => hideAll(false),
  // After a removal the app assumes that nothing is hidden.
  remove_drawing: () => {
    removeDrawings();
    hideAll(false);
  },
  remove_indicator: () => {
    removeIndicators();
    hideAll(false);
  },
  remove_all: () => {
    removeDrawings();
    removeIndicators();
    hideAll(false);
  },

  get_all_indicator: () => postToApp({ event: 'all_list_indicator', data: listIndicators() }),
  request_drawing_indicator: () =>
    postToApp({
      event: 'receive_drawing_indicator',
      payload: { payloadDrawing: listDrawings(), payloadIndicator: indicatorPayload() },
    }),
  load_chart_v2: async ({ payload }) => {
    await whenReady;
    restoreDrawings(payload.drawing);
    restoreIndicators(payload.indicator);
    postToApp({ event: 'finish_load_chart' });
  },
  load_chart: ({ payload }) => restoreDrawings(payload),
  request_chart: () =>
    postToApp({
      event: 'chart_retrieved',
      payload: listDrawings(),
      timestamp: Math.floor(Date.now() / 1000),
    }),

  list_order: ({ payload }) => setOrderState({ orders: ordersIn(payload) }),
  show_all_sltp: showAllLevels,
  initial_show_all_sltp: showAllLevels,
  show_specific_sltp: ({ data }) => setOrderState({ orders: ordersIn(data.allData.payload) }),
  show_specific_sltp_detail: ({ payload: { allData, singelData } }) =>
    setOrderState({
      orders: ordersIn(allData),
      selected: singelData.ticket,
      levelsOf: singelData.ticket,
      draft: orderState().draft ?? {},
    }),
  normalizeStyleOrder: ({ data }) => endEditing({ orders: ordersIn(data.allData.payload) }),
  update_sl_tp: ({ data }) =>
    endEditing({
      orders: ordersIn(data.allData.payload),
      levelsOf: Number(data.specificData.ticket) || 'all',
    }),

  order_signal: ({ payload: { allData, singelData } }) => {
    const { potential, isPending, volume, entry, SL, TP } = singelData;
    const levels = { entry: level(entry), sl: level(SL), tp: level(TP) };
    setOrderState({ orders: ordersIn(allData), proposal: { cmd: potential, isPending, volume, ...levels } });
  },
  remove_signal: () => endEditing({ proposal: undefined }),
  toogle_signal_order: ({ payload }) => {
    changeProposal({ isPending: true });
    setDraft({ sl: level(payload.SL), tp: level(payload.TP) });
  },
  update_lot: ({ payload }) => changeProposal({ volume: payload }),

  change_value_sltp: ({ data }) => setDraft({ sl: level(data.sl), tp: level(data.tp) }),
  change_value_order: ({ payload: { newValue } }) => {
    // 0 stands for an order at the market.
    changeProposal({ isPending: newValue !== 0 });
    if (level(newValue) > 0) setDraft({ entry: level(newValue) });
  },
  show_new_sltp: ({ data }) => setDraft({ [data.show === 'SL' ? 'sl' : 'tp']: level(data.value) }),
  change_estimate: ({ payload }) => setOrderState({ estimates: payload }),
  reset_cache_estimate: () => setOrderState({ estimates: undefined }),

  line_chart: ({ stopLoss, takeProfit, entryLevel, entryLevelLabel }) =>
    setOrderState({
      proposal: {
        cmd: entryLevelLabel ? 'sell' : 'buy',
        isPending: level(entryLevel) > 0,
        isFixed: true,
        entry: level(entryLevel),
        sl: level(stopLoss),
        tp: level(takeProfit),
      },
    }),
});

setLook();
if (address.hasToolBar) showToolBar();
void showTimeFrame(address.frame);
void whenReady.then(() => postToApp({ event: 'chart_ready' }));
// A canvas doesn't repaint by itself when its font arrives.
void Promise.allSettled(['400', '700'].map((weight) => document.fonts.load(`${weight} 10px ${FONT}`))).then(
  () => setLook(),
);
