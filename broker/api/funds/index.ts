import type { Operations } from '../../http/operations';
import { bankAccounts } from './bankAccounts';

/** Withdrawals, overbooks and bank accounts. */
export const funds: Operations[] = [bankAccounts];
