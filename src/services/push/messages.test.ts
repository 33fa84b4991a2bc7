import type { ContentCard } from '@/model/messages';
import type { PushMessage } from '@/model/notifications';
import { showNotification } from '@/platform/push/pushMessages';
import { getContentCard, logContentCard } from '@/services/analytics';
import { appLinkRedirect } from '@/services/links';
import { resetApp } from '@/services/testing';
import { store } from '@/store';
import { unreadNotificationSelector } from '@/store/selectors';
import { setBrazeContentCards, setNotificationData, setUserTrId } from '@/store/session';
import { handleForegroundMessage, handleOpenedMessage } from './messages';

jest.mock('@/platform/push/pushMessages');
jest.mock('@/services/links');

const card = (id: string, screen: string) => ({ id, extras: { screen, campaign_id: 'c' } }) as ContentCard;

beforeEach(() => {
  jest.clearAllMocks();
  resetApp();
  jest.mocked(showNotification).mockResolvedValue();
  store.dispatch(setNotificationData({ data: { total_notification_unread: 0 } }));
  store.dispatch(setUserTrId('me'));
  store.dispatch(setBrazeContentCards([card('demo', 'homedemo'), card('live', 'homelive7')]));
});

const effects = () => {
  const state = store.getState();
  const happened = {
    accounts: state.authorizationReducer.refreshNotifToken,
    signals: state.generalReducer.refreshSignalToken,
    unread: unreadNotificationSelector(state),
    shown: jest.mocked(showNotification).mock.lastCall,
    link: jest.mocked(appLinkRedirect).mock.lastCall,
    [`dismissed ${jest.mocked(logContentCard).mock.lastCall?.[1]}`]:
      jest.mocked(logContentCard).mock.lastCall,
    cards: jest.mocked(getContentCard).mock.lastCall,
  };
  return Object.entries(happened).flatMap(([name, value]) => (value ? name : []));
};

const removal = { slug: 'card_removal', trid: 'me', campaign_id: 'c' };

test.each<[PushMessage['data'], string[]]>([
  [{ refresh_account: 'yes', is_local_notification: 'yes' }, ['accounts']],
  [{ is_local_notification: 'yes', slug: 'refresh_signal' }, ['shown']],
  [{ slug: 'refresh_signal' }, ['signals']],
  [{ slug: 'promo', deeplink_path: 'kzap://news' }, ['unread']],
  [undefined, ['unread']],
  [{ ...removal, account: 'demo' }, ['dismissed demo', 'cards']],
  [{ ...removal, account: '7' }, ['dismissed live', 'cards']],
  [{ ...removal, account: '8' }, ['cards']],
  [{ ...removal, account: '7', trid: 'other' }, []],
])('in the foreground, %j changes %j', (data, expected) => {
  handleForegroundMessage({ data });
  expect(effects()).toEqual(expected);
});

test('a tapped push both refreshes the accounts and follows its link', () => {
  handleOpenedMessage({ data: { refresh_account: 'yes', deeplink_path: 'kzap://news' } });
  expect(effects()).toEqual(['accounts', 'link']);
});
