import { partnerLinks } from './links';
import { partnerLists } from './lists';
import { partnerMarkups } from './markups';

/** What an active partner sees and sets. */
export const partnerDashboard = [partnerLinks, partnerLists, partnerMarkups];
