import type { PriceTick } from '@/model/market';
import type { Draft } from '@/features/trade/shared/draft';
import { isSet } from '@/features/trade/shared/prices';
import { createTimers } from '../timers';
import { levelEstimates } from './draft';
import type { Post } from './orderLines';

/** Keeps the chart's lines for an edited order or a signal in step with the values in the sheet. */
export const createDraftLines = (post: Post, symbol: string, quote: () => PriceTick | undefined) => {
  const [entry, estimates, lot] = [createTimers(), createTimers(), createTimers()];

  const moveLevels = ({ tp, sl }: Draft) =>
    post({ event: 'change_value_sltp', data: { tp: tp || 0, sl: sl || 0 } });
  const showLot = (draft: Draft) => draft.lot && post({ event: 'update_lot', payload: draft.lot });
  const showEstimates = (draft: Draft) =>
    post({ event: 'change_estimate', payload: levelEstimates(draft, symbol, quote()) });
  const debounce = (timers: typeof entry, ms: number, run: () => void) => {
    timers.clear();
    timers.after(ms, run);
  };
  /** 0 stands for the market, "-" for an emptied field. */
  const moveEntry = (draft: Draft, ms: number) => {
    const newValue = draft.isPending ? draft.entry || '-' : 0;
    debounce(entry, ms, () => post({ event: 'change_value_order', payload: { newValue } }));
  };
  const levelsDiffer = (draft: Draft, before?: Draft) =>
    !before || draft.sl !== before.sl || draft.tp !== before.tp;

  return {
    showEstimates,
    /** Without `before` the sheet has just opened. */
    followEdit: (draft: Draft, before?: Draft) => {
      for (const [level, show] of LEVELS) {
        const value = draft[level];
        if (value !== undefined && before?.[level] === undefined)
          post({ event: 'show_new_sltp', data: { show, value } });
      }
      if (levelsDiffer(draft, before)) moveLevels(draft);
      if (before && draft.entry !== before.entry) moveEntry(draft, 500);
      if (isSet(draft.entry)) debounce(estimates, 100, () => showEstimates(draft));
    },
    followSignal: (draft: Draft, wasProposedPending: boolean, before?: Draft) => {
      if (before && draft.isPending && !before.isPending && !wasProposedPending) {
        post({
          event: 'toogle_signal_order',
          payload: { type: 'show', SL: draft.sl || 0, TP: draft.tp || 0 },
        });
        debounce(lot, 300, () => showLot(draft));
      }
      if (draft.lot !== before?.lot) {
        lot.clear();
        showLot(draft);
      }
      if (before && levelsDiffer(draft, before)) moveLevels(draft);
      if (before && (draft.entry !== before.entry || draft.isPending !== before.isPending))
        moveEntry(draft, 200);
      debounce(estimates, 200, () => showEstimates(draft));
    },
    stop: () => [entry, estimates, lot].forEach((timers) => timers.clear()),
  };
};

const LEVELS = [
  ['tp', 'TP'],
  ['sl', 'SL'],
] as const;
