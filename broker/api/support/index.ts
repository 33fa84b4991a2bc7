import type { Operations } from '../../http/operations';
import { tickets } from './tickets';

export const support: Operations[] = [tickets];
