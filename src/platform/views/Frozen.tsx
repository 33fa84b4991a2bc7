import { Fragment } from 'react';

/** Suspends rendering of a page that isn't in front. On a phone the native stack does that itself. */
export const Frozen = Fragment;
