import type { Fields } from '@/model/api';
import type { LoadAttributes } from '../form/loadStep';

/** The server has no attributes for the older forms: they have neither stored values nor required fields. */
export const withoutAttributes: LoadAttributes = async () => ({ data: { attributes: [] } });

export const emptyValues = (names: string[]): Fields => Object.fromEntries(names.map((name) => [name, null]));
