import type { Operations } from '../../http/operations';
import { channels } from './channels';
import { linkCodes } from './linkCodes';
import { lists } from './lists';

/** The inbox, push settings and the codes of links. */
export const notifications: Operations[] = [lists, channels, linkCodes];
