/** A phone runs the app once, so what it has stored is its own. See `tabs.web.ts`. */
export const ownsStorage = () => true;
export const loseStorage = () => false;
export const onStorageLost = (_listener: () => void) => {};
export const onStorageTaken = (_listener: () => void) => {};
