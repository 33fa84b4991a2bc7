import type { Operations } from '../../http/operations';
import { optionLists } from './optionLists';
import { reviewStatus } from './reviewStatus';

/** Opening a live account. */
export const ekyc: Operations[] = [optionLists, reviewStatus];
