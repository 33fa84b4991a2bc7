import type { Operations } from '../../http/operations';
import { oneClick } from './oneClick';

/** One-click trading and what is recorded after a trade. */
export const trade: Operations[] = [oneClick];
