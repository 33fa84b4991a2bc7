import { BRAZE_URL } from '@/config/settings';
import type { Fields } from '@/model/api';
import type { ContentCard } from '@/model/messages';
import { installationId } from '../installation';
import { createOutbox, post } from './outbox';

export interface InAppMessage {
  id: string;
}

let user: string | undefined;
let receive: (message: InAppMessage) => void = () => {};

/** The messaging platform. Its responses carry the in-app messages that the events triggered. */
const enqueue = createOutbox<{ name: string; time: string; properties: Fields }>({
  address: BRAZE_URL,
  pack: async (events) => ({ device: await installationId(), events }),
  onAnswer: (answer) => {
    const { in_app_messages } = answer as { in_app_messages?: InAppMessage[] };
    if (Array.isArray(in_app_messages)) in_app_messages.forEach((message) => receive(message));
  },
});

export const reportMessaging = (name: string, properties: Fields = {}) =>
  enqueue({ name, time: new Date().toISOString(), properties: { ...properties, external_id: user } });

/** From now on reports and cards belong to this client, and earlier reports of the device with them. */
export const changeUser = (id: string) => {
  if (id === user) return;
  user = id;
  reportMessaging('change_user');
};

export const onInAppMessage = (listener: typeof receive) => {
  receive = listener;
};

/** The cards that the platform has for the client. Undefined when the request fails. */
export const fetchContentCards = async () => {
  const answer = await post(`${BRAZE_URL}/cards`, { device: await installationId(), external_id: user });
  const cards = (answer?.data as { cards?: ContentCard[] } | undefined)?.cards;
  return Array.isArray(cards) ? cards : undefined;
};
