import type { Operations } from '../../http/operations';
import { calendar } from './calendar';
import { movers } from './movers';
import { performance } from './performance';
import { research } from './research';
import { tradingSignals } from './tradingSignals';

export const signals: Operations[] = [tradingSignals, performance, movers, calendar, research];
