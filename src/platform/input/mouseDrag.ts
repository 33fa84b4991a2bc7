/** Only browsers don't drag lists by themselves. */
export {};
