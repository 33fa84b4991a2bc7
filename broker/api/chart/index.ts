import { drawings } from './drawings';
import { toolCatalogue } from './toolCatalogue';

/** The chart's saved drawings and its tool catalogue. */
export const chart = [drawings, toolCatalogue];
