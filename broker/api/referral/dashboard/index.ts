import { partnerLinks } from './links';
import { partnerLists } from './lists';
import { partnerMarkups } from './markups';

export const partnerDashboard = [partnerLinks, partnerLists, partnerMarkups];
