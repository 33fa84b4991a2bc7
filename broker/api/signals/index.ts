import type { Operations } from '../../http/operations';
import { calendar } from './calendar';
import { movers } from './movers';
import { performance } from './performance';
import { research } from './research';
import { tradingSignals } from './tradingSignals';

/** Signals, sentiment, top movers and the economic calendar. */
export const signals: Operations[] = [tradingSignals, performance, movers, calendar, research];
