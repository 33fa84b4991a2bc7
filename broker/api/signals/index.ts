import type { Operations } from '../../http/operations';
import { research } from './research';

/** Signals, sentiment, top movers and the economic calendar. */
export const signals: Operations[] = [research];
