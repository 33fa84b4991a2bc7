import type { Operations } from '../../http/operations';
import { bankAccounts } from './bankAccounts';
import { bankRequests } from './bankRequests';
import { overbooks } from './overbooks';
import { withdrawals } from './withdrawals';

export const funds: Operations[] = [bankAccounts, bankRequests, overbooks, withdrawals];
