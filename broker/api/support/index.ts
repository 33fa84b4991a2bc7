import type { Operations } from '../../http/operations';
import { tickets } from './tickets';

/** Support tickets. */
export const support: Operations[] = [tickets];
