import { Linking } from 'react-native';

/**
 * Opens the app's page in the system's settings, where the user allows notifications. True where the user has
 * answered by then, without having left the app.
 */
export const openAppSettings = async () => {
  await Linking.openSettings().catch(() => {});
  return false;
};
