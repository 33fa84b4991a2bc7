/** A phone runs the app once, so what it has stored is its own. See `tabs.web.ts`. */
export const sharesStorage: boolean = false;
export const ownsStorage = () => true;
export const loseStorage = () => {};
export const onStorageLost = (_listener: () => void) => {};
export const onStorageTaken = (_listener: () => void) => {};
