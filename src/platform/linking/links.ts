import { Linking } from 'react-native';

/** Passes on the deep link that started the app, and each that is opened while it runs. */
export const listenToLinks = (open: (link: string) => void) => {
  const subscription = Linking.addEventListener('url', ({ url }) => open(url));
  Linking.getInitialURL().then(
    (link) => link && open(link),
    () => {},
  );
  return () => subscription.remove();
};
