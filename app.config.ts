import type { ConfigContext, ExpoConfig } from 'expo/config';

/** Completes app.json from environment variables, which docs/release.md explains. */
export default ({ config }: ConfigContext): Partial<ExpoConfig> => {
  const google = process.env.EXPO_PUBLIC_GOOGLE_SERVICES;
  const googleFile = (name: string) => (google ? `${google}/${name}` : undefined);
  return {
    ...config,
    android: { ...config.android, googleServicesFile: googleFile('google-services.json') },
    ios: { ...config.ios, googleServicesFile: googleFile('GoogleService-Info.plist') },
    plugins: [...(config.plugins ?? []), ...(google ? FIREBASE_PLUGINS : [])],
    updates: updates(),
  };
};

const FIREBASE_PLUGINS: NonNullable<ExpoConfig['plugins']> = [
  '@react-native-firebase/app',
  ['expo-build-properties', { ios: { useFrameworks: 'dynamic' } }],
];

const updates = (): ExpoConfig['updates'] => {
  const { EXPO_PUBLIC_UPDATES_URL: url, UPDATES_CERTIFICATE: codeSigningCertificate } = process.env;
  if (!url) return { enabled: false };
  if (!codeSigningCertificate)
    throw new Error('EXPO_PUBLIC_UPDATES_URL needs UPDATES_CERTIFICATE: the app runs signed updates only.');
  return {
    url,
    checkAutomatically: 'NEVER',
    codeSigningCertificate,
    codeSigningMetadata: { keyid: 'main', alg: 'rsa-v1_5-sha256' },
  };
};
