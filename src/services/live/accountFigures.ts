import { createLiveStore, useLive } from './liveStore';
import { poll } from './poll';

/** Stands in for the figures that a reply leaves out. */
const UNKNOWN_FIGURES = {
  balance: NaN,
  credit: NaN,
  equity: NaN,
  lossratio: NaN,
  margin: NaN,
  margin_free: NaN,
  margin_level: NaN,
  profit: NaN,
  winratio: NaN,
};
type AccountFigures = typeof UNKNOWN_FIGURES;

/** The gateway sends some figures as texts, and two under names with a space, such as "margin free". */
export interface FiguresReply {
  data?: Record<string, number | string | null | undefined>;
}

export const toFigures = (data: NonNullable<FiguresReply['data']>): Partial<AccountFigures> => {
  const figures = Object.entries(data).filter(([name, value]) => name !== 'login' && (value ?? '') !== '');
  return Object.fromEntries(figures.map(([name, value]) => [name.replace(' ', '_'), toNumber(value)]));
};

const toNumber = (value?: number | string | null) => (Number.isNaN(Number(value)) ? value : Number(value));

// Old figures stay until new ones come: pages would otherwise show those of the sign-in, which are older.
const figures = createLiveStore<AccountFigures>(
  (mode, put) =>
    poll<FiguresReply>({ mode }, ({ data }) => data && put({ ...UNKNOWN_FIGURES, ...toFigures(data) })),
  { lasts: 'always' },
);

/** The live figures of the active account; undefined before the first reply. */
export const useAccountSummaryStore = (isPaused = false) => useLive(figures, 'user-info', isPaused);
