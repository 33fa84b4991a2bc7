import { Fragment } from 'react';

/** Holds back the updates of a page that isn't in front. On a phone the native screens see to it. */
export const Frozen = Fragment;
