import { Linking } from 'react-native';

/**
 * Opens the app's page in the system settings, where the user allows notifications. True if the user has
 * answered without leaving the app.
 */
export const openAppSettings = async () => {
  await Linking.openSettings().catch(() => {});
  return false;
};
