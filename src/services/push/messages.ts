import type { PushMessage } from '@/model/notifications';
import { showNotification } from '@/platform/push/pushMessages';
import { getContentCard, logContentCard } from '@/services/analytics';
import { appLinkRedirect } from '@/services/links';
import { store } from '@/store';
import { setRefreshSignalToken } from '@/store/general';
import { addNotification, setRefreshNotifToken } from '@/store/session';

export const handleForegroundMessage = ({ data, notification }: PushMessage) => {
  if (data?.refresh_account === 'yes') store.dispatch(setRefreshNotifToken());
  else if (data?.is_local_notification === 'yes') showNotification({ notification }).catch(() => {});
  else if (data?.slug === 'refresh_signal') store.dispatch(setRefreshSignalToken());
  else if (data?.slug === 'card_removal') removeCard(data);
  else store.dispatch(addNotification());
};

export const handleOpenedMessage = ({ data }: PushMessage) => {
  if (data?.refresh_account === 'yes') store.dispatch(setRefreshNotifToken());
  appLinkRedirect(data?.deeplink_path);
};

const removeCard = ({ trid, account, campaign_id }: NonNullable<PushMessage['data']>) => {
  const { user_tr_id, content_cards } = store.getState().authorizationReducer.brazeData;
  if (trid !== user_tr_id) return;
  const screen = account === 'demo' ? 'homedemo' : `homelive${account}`;
  const card = content_cards.find(
    ({ extras }) => extras?.screen === screen && extras.campaign_id === campaign_id,
  );
  if (card) logContentCard('dismissal', card.id);
  getContentCard();
};
