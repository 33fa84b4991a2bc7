import { Alert } from 'react-native';

/** The platform's own dialog, with one way out. */
export const showDialog = (message: string, button: string, onPress: () => void) =>
  Alert.alert('', message, [{ text: button, onPress }], { cancelable: false });

export interface Question {
  title: string;
  message: string;
  yes: string;
  no: string;
}

/** The platform's own question. Done once it is answered. */
export const ask = ({ title, message, yes, no }: Question) =>
  new Promise<boolean>((answer) =>
    Alert.alert(
      title,
      message,
      [
        { text: no, style: 'cancel', onPress: () => answer(false) },
        { text: yes, onPress: () => answer(true) },
      ],
      { cancelable: false },
    ),
  );
