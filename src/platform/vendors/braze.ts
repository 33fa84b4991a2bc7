import { BRAZE_URL } from '@/config/settings';
import type { Fields } from '@/model/api';
import type { ContentCard, InAppMessage } from '@/model/messages';
import { installationId } from '../installation';
import { createOutbox, post } from './outbox';
import { brazeSdk } from './sdks';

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

export const reportMessaging = (name: string, fields: Fields = {}) => {
  const properties = { ...fields, external_id: user };
  if (brazeSdk) brazeSdk.report(name, properties);
  else enqueue({ name, time: new Date().toISOString(), properties });
};

/**
 * Attributes further reports and cards to this client, along with the device's earlier anonymous reports.
 * Without an id they are anonymous.
 */
export const changeUser = (id?: string) => {
  if (id && id === user) return;
  user = id;
  reportMessaging('change_user');
};

export const onInAppMessage = (listener: typeof receive) => {
  receive = listener;
  brazeSdk?.onInAppMessage(listener);
};

/** The cards that the platform has for the client. Undefined when the request fails. */
export const fetchContentCards = async () => {
  if (brazeSdk) return brazeSdk.fetchContentCards();
  const answer = await post(`${BRAZE_URL}/cards`, { device: await installationId(), external_id: user });
  const cards = (answer?.data as { cards?: ContentCard[] } | undefined)?.cards;
  return Array.isArray(cards) ? cards : undefined;
};
