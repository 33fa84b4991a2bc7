import { Linking } from 'react-native';
import { platformName } from '../device';

/** Opens the user's mail app. Without one nothing happens. */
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
    // No mail app could be opened.
  }
};
