import { z } from 'zod';
import { numeric } from './fields';

/** The query field `page`: from 1, and the first page when it is left out. */
export const pageNumber = numeric.pipe(z.int().min(1)).default(1);

/** One page of a list, empty beyond the end. Each operation names these in its reply as its screen reads them. */
export const paginate = <Item>(all: readonly Item[], page: number, size = 10) => ({
  items: all.slice((page - 1) * size, page * size),
  total: all.length,
  pageCount: Math.ceil(all.length / size),
  page,
  size,
});
