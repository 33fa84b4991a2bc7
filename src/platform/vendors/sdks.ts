/**
 * A phone build that has a service's key uses the vendor's own library; every other build talks to the local
 * broker. The keys are read from `process.env` right here, not from the settings, so that the bundler drops
 * the libraries that a build doesn't use.
 */
export const adjustSdk = process.env.EXPO_PUBLIC_ADJUST_TOKEN
  ? (require('./sdk/adjust') as typeof import('./sdk/adjust'))
  : undefined;

export const brazeSdk = process.env.EXPO_PUBLIC_BRAZE_KEY
  ? (require('./sdk/braze') as typeof import('./sdk/braze'))
  : undefined;

export const firebaseSdk = process.env.EXPO_PUBLIC_GOOGLE_SERVICES
  ? (require('./sdk/firebase') as typeof import('./sdk/firebase'))
  : undefined;

export const updatesSdk = process.env.EXPO_PUBLIC_UPDATES_URL
  ? (require('./sdk/updates') as typeof import('./sdk/updates'))
  : undefined;
