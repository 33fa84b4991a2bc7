import { isInForeground } from '@/platform/foreground';
import { connectLocalPush } from '@/platform/push/localPush';
import { clearNotifications, listenToPushes, showNotification } from '@/platform/push/pushMessages';
import { handleDeepLink } from '@/services/links';
import { onSessionEnd } from '@/services/storedSession/end';
import { getAccessTokenObj, onTokensStored } from '@/services/storedSession/tokens';
import { handleForegroundMessage, handleOpenedMessage } from './messages';

let localPush: ReturnType<typeof connectLocalPush>;
let stopListening: (() => void) | undefined;

const identify = async () => localPush?.identify((await getAccessTokenObj())?.access_token);
onTokensStored(() => void identify());
onSessionEnd(() => {
  localPush?.identify();
  clearNotifications().catch(() => {});
});

/** Starts to receive pushes, and follows the one that started the app. */
export const listenNotification = async () => {
  localPush = connectLocalPush({
    message: (message) => {
      if (isInForeground()) handleForegroundMessage(message);
      else if (message.notification) showNotification(message).catch(() => {});
    },
    opened: handleOpenedMessage,
    link: handleDeepLink,
  });
  stopListening = await listenToPushes({
    onForeground: handleForegroundMessage,
    onOpened: handleOpenedMessage,
  });
  await identify();
};

/** Unsubscribes from pushes. */
export const messageSubscriber = () => {
  localPush?.close();
  stopListening?.();
};
