import type { Operations } from '../../http/operations';
import { news } from './news';

/** News, courses, tutorials and e-books. */
export const content: Operations[] = [news];
