import type { Operations } from '../../http/operations';

/** Deposits and e-wallets. */
export const deposit: Operations[] = [];
