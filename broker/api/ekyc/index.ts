import type { Operations } from '../../http/operations';
import { optionLists } from './optionLists';

/** Opening a live account. */
export const ekyc: Operations[] = [optionLists];
