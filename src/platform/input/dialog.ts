import { Alert } from 'react-native';

/** A system alert with one button. */
export const showDialog = (message: string, button: string, onPress: () => void) =>
  Alert.alert('', message, [{ text: button, onPress }], { cancelable: false });

export interface Question {
  title: string;
  message: string;
  yes: string;
  no: string;
}

/** A system confirmation dialog. Resolves to the answer. */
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
