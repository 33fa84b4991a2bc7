/** The page is served by the local broker itself. */
export const localOrigin = globalThis.location?.origin ?? 'http://localhost:8787';
