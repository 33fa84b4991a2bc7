/** Phones drag lists by themselves. */
export {};
