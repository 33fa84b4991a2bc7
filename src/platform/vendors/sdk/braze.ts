import Braze from '@braze/react-native-sdk';
import type { Fields } from '@/model/api';
import type { ContentCard, InAppMessage } from '@/model/messages';
// Has to listen before the library starts and opens the link of the push that started the app.
import '../../linking/links';
import { wait } from '../../wait';
import { ignoreErrors } from './ignoreErrors';

const CARD_REFRESH_MS = 2000;

const start = () => {
  Braze.initialize(process.env.EXPO_PUBLIC_BRAZE_KEY ?? '', process.env.EXPO_PUBLIC_BRAZE_ENDPOINT ?? '');
  // `wipeData` turns the library off, on an iPhone for all later starts too.
  Braze.enableSDK();
};
ignoreErrors(start)();

let pushToken: string | undefined;

/** The library has no sign-out. Without its data, the device counts as new and gets nobody's messages. */
const forgetUser = () => {
  Braze.requestImmediateDataFlush();
  Braze.wipeData();
  start();
  if (pushToken) Braze.registerPushToken(pushToken);
};

const SUBSCRIPTIONS = {
  subscribed: 'subscribed',
  opted_in: 'optedin',
  unsubscribed: 'unsubscribed',
} as const;

/** The library identifies a message by its whole JSON, so that is its `id` here. */
const message = (id: unknown) => new Braze.BrazeInAppMessage(String(id));

const CALLS: Record<string, (properties: Fields) => void> = {
  change_user: ({ external_id }) => (external_id ? Braze.changeUser(String(external_id)) : forgetUser()),
  push_subscription: ({ status }) =>
    Braze.setPushNotificationSubscriptionType(SUBSCRIPTIONS[status as keyof typeof SUBSCRIPTIONS]),
  content_card_impression: ({ id }) => Braze.logContentCardImpression(String(id)),
  content_card_click: ({ id }) => Braze.logContentCardClicked(String(id)),
  content_card_dismissal: ({ id }) => Braze.logContentCardDismissed(String(id)),
  in_app_message_impression: ({ id }) => Braze.logInAppMessageImpression(message(id)),
};

/** A name without a call of its own is a custom event. */
export const report = ignoreErrors((name: string, properties: Fields) => {
  const call = CALLS[name];
  if (call) call(properties);
  else Braze.logCustomEvent(name);
});

export const registerPushToken = ignoreErrors((token: string) => {
  pushToken = token;
  Braze.registerPushToken(token);
});

export const onInAppMessage = ignoreErrors((receive: (message: InAppMessage) => void) =>
  Braze.addListener('inAppMessageReceived', ({ inAppMessage }) =>
    receive({ id: inAppMessage.inAppMessageJsonString }),
  ),
);

/** Waits after the refresh, which doesn't tell when it has finished. */
export const fetchContentCards = async (): Promise<ContentCard[] | undefined> => {
  try {
    Braze.requestContentCardsRefresh();
    await wait(CARD_REFRESH_MS);
    return (await Braze.getCachedContentCards()).filter((card) => !card.dismissed);
  } catch {
    return undefined;
  }
};
