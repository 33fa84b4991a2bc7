import type { ChartDrawingRecord } from '@/model/chart';
import { dayjs } from '@/pure/dates';
import { checkJsonString } from '@/pure/texts';
import { getChartAttribute, saveChartAttribute } from '@/services/api/markets';
import { settle } from '@/services/request/settle';
import { sessionScope } from '@/services/scopes';
import { store } from '@/store';
import { activeAccountSelector } from '@/store/selectors';

export const NO_DRAWINGS = '[]';

/** The last change on any chart, by account and symbol: one symbol can be open on several pages. */
const lastChanges = new Map<string, ChartDrawingRecord>();

export type SavedDrawings = ReturnType<typeof createSavedDrawings>;

/** A symbol's drawings, as the server keeps them for the account that is active at the call. */
export const createSavedDrawings = (symbol: string) => {
  const { id: account, is_demo_account } = activeAccountSelector(store.getState());
  const owner = { account_mode: is_demo_account ? 'DEMO' : 'LIVE', account, symbol } as const;
  const session = sessionScope.current();
  /** Undefined until loaded: saving before that would overwrite the server's drawings. */
  let saved: string | undefined;
  let pending: ChartDrawingRecord | undefined;
  let saving = Promise.resolve();
  const key = JSON.stringify(owner);
  let lastSeen = lastChanges.get(key);
  const isOutdated = () => lastChanges.get(key) !== lastSeen;
  const text = () => pending?.value ?? saved ?? NO_DRAWINGS;

  const send = async () => {
    const record = pending;
    if (!record || record.value === saved || isOutdated() || session.isOver()) return;
    const { end } = await settle(() => saveChartAttribute(record));
    if (end === 'done' && pending) saved = record.value;
  };

  return {
    /** Asks the server, unless it has answered before. Never rejects. */
    getChartData: async () => {
      if (saved !== undefined) return;
      const outcome = await settle(() => getChartAttribute(owner));
      if (outcome.end === 'done') {
        const value = outcome.reply.data?.value;
        saved ??= value && checkJsonString(value) ? value : NO_DRAWINGS;
      } else if (outcome.end === 'refused' && (outcome.failure as { status?: number }).status === 400)
        saved ??= NO_DRAWINGS;
    },
    /** The latest drawings, as JSON text. */
    text,
    /** Adopts changes that another chart has made meanwhile, and returns whether there were any. */
    catchUp: () => {
      if (!isOutdated()) return false;
      lastSeen = lastChanges.get(key);
      saved = lastSeen?.value;
      pending = undefined;
      return true;
    },
    change: (drawings: unknown, timestamp = dayjs().unix()) => {
      const value = JSON.stringify(drawings ?? []);
      if (saved === undefined || value === text() || isOutdated()) return;
      pending = lastSeen = { ...owner, value, timestamp };
      lastChanges.set(key, pending);
    },
    /** Saves what has changed. One save at a time, so that an older one can't arrive last. */
    sendDrawingData: () => (saving = saving.then(send)),
  };
};
