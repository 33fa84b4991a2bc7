import type { Operations } from '../../http/operations';
import { appConfig } from './appConfig';

/** Configured texts, maintenance and the app's version. */
export const config: Operations[] = [appConfig];
