import type { Operations } from '../../http/operations';

/** Withdrawals, overbooks and bank accounts. */
export const funds: Operations[] = [];
