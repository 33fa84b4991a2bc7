/** The local broker serves the page itself, but for the development server, which names it. */
export const localOrigin =
  process.env.EXPO_PUBLIC_LOCAL_BROKER ?? globalThis.location?.origin ?? 'http://localhost:8787';
