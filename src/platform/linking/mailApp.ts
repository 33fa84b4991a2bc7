import { Linking } from 'react-native';
import { platformName } from '../device';

/** Shows the inbox in an app of the user's. Without one nothing happens. */
export const openMailApp = async () => {
  try {
    if (platformName === 'ios') await Linking.openURL('message://');
    else {
      const { startActivityAsync } = await import('expo-intent-launcher');
      await startActivityAsync('android.intent.action.MAIN', {
        category: 'android.intent.category.APP_EMAIL',
      });
    }
  } catch {
    // The user reads the mail elsewhere.
  }
};
