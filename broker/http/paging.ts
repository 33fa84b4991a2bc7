import { z } from 'zod';
import { numeric } from './fields';
import { Reply } from './operations';

/** The query field `page`: from 1, and the first page when it is left out. */
export const pageNumber = numeric.pipe(z.int().min(1)).default(1);

/** One page of a list, empty beyond the end. Operations return these values under names of their own. */
export const paginate = <Item>(all: readonly Item[], page: number, size = 10) => ({
  items: all.slice((page - 1) * size, page * size),
  total: all.length,
  pageCount: Math.ceil(all.length / size),
  page,
  size,
});

/** The reply that most lists share: one page of rows, and how many there are in all. */
export const pageReply = (rows: readonly unknown[], page: number, beside?: object) => {
  const { items, total } = paginate(rows, page);
  return new Reply({ status: 1, data: items, totalCount: total, ...beside });
};
