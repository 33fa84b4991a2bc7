import type { Operations } from '../../http/operations';
import { academy } from './academy';
import { ebooks } from './ebooks';
import { news } from './news';

export const content: Operations[] = [news, academy, ebooks];
