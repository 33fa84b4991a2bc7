import type { Operations } from '../../http/operations';
import { oneClick } from './oneClick';
import { reports } from './reports';

/** One-click trading and what is recorded after a trade. */
export const trade: Operations[] = [oneClick, reports];
