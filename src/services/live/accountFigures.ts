import { createLiveStore, useLive } from './liveStore';
import { poll } from './poll';

const ZERO_FIGURES = {
  balance: 0,
  credit: 0,
  equity: 0,
  lossratio: 0,
  margin: 0,
  margin_free: 0,
  margin_level: 0,
  profit: 0,
  winratio: 0,
};
type AccountFigures = typeof ZERO_FIGURES;

/** The gateway sends some figures as texts, and two under names with a blank. */
export interface FiguresReply {
  data?: Record<string, number | string | undefined>;
}

export const toFigures = (data: NonNullable<FiguresReply['data']>): Partial<AccountFigures> => {
  const figures = Object.entries(data).filter(([name]) => name !== 'login');
  return Object.fromEntries(figures.map(([name, value]) => [name.replace(' ', '_'), toNumber(value)]));
};

const toNumber = (value?: number | string) => (Number.isNaN(Number(value)) ? value : Number(value));

const figures = createLiveStore<AccountFigures>((mode, put) =>
  poll<FiguresReply>({ mode }, ({ data }) => data && put({ ...ZERO_FIGURES, ...toFigures(data) })),
);

/** The live figures of the active account; undefined before the first reply. */
export const useAccountSummaryStore = (isPaused = false) => useLive(figures, 'user-info', isPaused);
