import { HomeHeader } from '@/app/dashboard/HomeHeader';
import type { ActiveAccount } from '@/model/account';
import { store } from '@/store';
import { setCurrentActiveAccount, setNotificationData } from '@/store/session';

const header = (account: Partial<ActiveAccount>, total_notification_unread: number) => () => {
  store.dispatch(setCurrentActiveAccount(account));
  store.dispatch(setNotificationData({ data: { total_notification_unread } }));
  return <HomeHeader />;
};

export const examples = {
  live: header({ id: '700201', is_demo_account: false }, 0),
  demo: header({ id: '800101', is_demo_account: true }, 7),
  'many messages': header({ id: '800101', is_demo_account: true }, 123),
  'no account yet': header({ id: '0', isFakeAccount: true }, 0),
};
