import { Alert } from 'react-native';

/** The platform's own dialog, with one way out. */
export const showDialog = (message: string, button: string, onPress: () => void) =>
  Alert.alert('', message, [{ text: button, onPress }], { cancelable: false });
