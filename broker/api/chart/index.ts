import { drawings } from './drawings';
import { toolCatalogue } from './toolCatalogue';

export const chart = [drawings, toolCatalogue];
