import type { Operations } from '../../http/operations';

/** Support tickets. */
export const support: Operations[] = [];
