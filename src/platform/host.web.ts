const { origin, hostname } = globalThis.location ?? new URL('http://localhost:8787');

/** The local broker serves the exported app itself; beside the development server it has its own port. */
export const localOrigin =
  process.env.EXPO_PUBLIC_LOCAL_BROKER ?? (__DEV__ ? `http://${hostname}:8787` : origin);
