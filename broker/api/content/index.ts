import type { Operations } from '../../http/operations';

/** News, courses, tutorials and e-books. */
export const content: Operations[] = [];
