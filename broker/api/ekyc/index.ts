import type { Operations } from '../../http/operations';
import { dataSteps } from './dataSteps';
import { opening } from './opening';
import { optionLists } from './optionLists';
import { reviewStatus } from './reviewStatus';
import { under21 } from './under21';

/** Opening a live account. */
export const ekyc: Operations[] = [optionLists, opening, dataSteps, under21, reviewStatus];
