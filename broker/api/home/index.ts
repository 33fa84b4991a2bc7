import type { Operations } from '../../http/operations';
import { banners } from './banners';
import { challenge } from './challenge';
import { competition } from './competition';
import { promoPoints } from './promoPoints';

export const home: Operations[] = [banners, challenge, competition, promoPoints];
