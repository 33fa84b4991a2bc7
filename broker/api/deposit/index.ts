import type { Operations } from '../../http/operations';
import { bankTransfers } from './bankTransfers';
import { ewallets } from './ewallets';
import { history } from './ledger';
import { methods } from './methods';

export const deposit: Operations[] = [methods, history, bankTransfers, ewallets];
