import { Linking } from 'react-native';

let open: ((link: string) => void) | undefined;
let early: string | undefined;

// When a push of the messaging platform starts an iPhone's app, its link comes before the app asks for links,
// and `getInitialURL` doesn't know it.
Linking.addEventListener('url', ({ url }) => {
  if (open) open(url);
  else early = url;
});

/** Passes on the deep link that started the app, and each that is opened while it runs. */
export const listenToLinks = (listener: (link: string) => void) => {
  open = listener;
  Linking.getInitialURL().then(
    (initial) => {
      const link = early ?? initial;
      early = undefined;
      if (link) listener(link);
    },
    () => {},
  );
  return () => {
    open = undefined;
  };
};
