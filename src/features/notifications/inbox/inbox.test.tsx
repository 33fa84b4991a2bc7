import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { FeedbackData } from '@/model/notifications';
import { getCurrentRoute, pop } from '@/services/navigation';
import { advanceTime, renderRoute, resetApp, serve, signedIn } from '@/services/testing';
import { store } from '@/store';
import { unreadNotificationSelector } from '@/store/selectors';
import { addNotification, setNotificationData, substractNotification } from '@/store/session';
import { ActionBlock } from './ActionBlock';
import { handleHrefNavigate } from './messageLinks';
import NotifDetail from './NotifDetail';
import { NotificationScreen } from './NotificationScreen';

jest.mock('@/ui/html/Html', () => ({ Html: () => null }));
jest.mock('@/ui/lists/List', () => ({
  List: ({ getItemType: _type, ...props }: { getItemType?: unknown }) => {
    const { FlatList } = jest.requireActual('react-native');
    return <FlatList testID="list" keyExtractor={(_: unknown, index: number) => String(index)} {...props} />;
  },
}));
jest.useFakeTimers();

const SIZE = { height: 100, width: 100 };
const SCROLLED = { contentOffset: { x: 0, y: 10 }, contentSize: SIZE, layoutMeasurement: SIZE };

const item = (id: number) => ({ id, subject: `Pesan ${id}`, created_date: 'tadi', is_open: 0, message: '' });
const Tab = () => <NotificationScreen isCase="account" />;

beforeEach(resetApp);

const openInbox = async () => {
  await signedIn();
  store.dispatch(setNotificationData({ data: { total_notification_unread: 3 } }));
  const calls = serve((path, { address }) => {
    const page = Number(new URL(address).searchParams.get('page'));
    const older = page === 2 ? [] : [item(page * 10), item(page * 10 + 1)];
    const groups = { today: [], yesterday: [item(page)], older, older_info: { totalCount: 4 } };
    return [200, { status: 1, data: path.endsWith('lists') ? groups : { id: 1, is_open: 1 } }];
  });
  renderRoute('Notification', { Notification: Tab, NotificationDetail: NotifDetail });
  await advanceTime(0);
  return calls;
};

test('only the older group grows, past an empty page and up to its total', async () => {
  const calls = await openInbox();
  for (let scroll = 0; scroll < 4; scroll += 1) {
    fireEvent.scroll(screen.getByTestId('list'), { nativeEvent: SCROLLED });
    fireEvent(screen.getByTestId('list'), 'endReached');
    await advanceTime(0);
  }
  expect(calls).toHaveLength(3);
  expect(screen.getAllByText(/^(Pesan|Hari|Kemarin|Lebih)/).map(({ props }) => props.children)).toEqual([
    ...['Kemarin', 'Pesan 1', 'Lebih Lama'],
    ...['Pesan 10', 'Pesan 11', 'Pesan 30', 'Pesan 31'],
  ]);
});

test('the open inbox is read again when a message comes in, but not when one is read', async () => {
  const calls = await openInbox();
  act(() => void store.dispatch(substractNotification()));
  await advanceTime(0);
  expect(calls).toHaveLength(1);
  act(() => void store.dispatch(addNotification()));
  await advanceTime(0);
  expect(calls).toHaveLength(2);
});

test('a notification lowers the count when it is first opened, and its row turns read', async () => {
  await openInbox();
  for (const name of ['Pesan 1, tadi, belum dibaca', 'Pesan 1, tadi']) {
    fireEvent.press(screen.getByRole('button', { name }));
    await advanceTime(0);
    act(() => pop());
    expect(unreadNotificationSelector(store.getState())).toBe(2);
  }
});

test.each([
  ['deposit_manual?deposit_request_id=981', { name: 'manualDeposit', params: { idTransaction: '981' } }],
  ['kzap://nothing?x=deposit_manual', { name: 'Dashboard' }],
  ['Order', { params: { screen: 'Order', params: { activeTab: 2 } } }],
  ['Referral', { name: 'Referral' }],
  ['tradeScreen', { name: 'Dashboard' }],
  ['https://qiva.test/promo', { name: 'Dashboard', params: undefined }],
])('the link %s leads to %j', (target, route) => {
  renderRoute('Dashboard');
  act(() => handleHrefNavigate(target));
  expect(getCurrentRoute()).toMatchObject(route);
});

test.each<[boolean, FeedbackData, string[]]>([
  [true, { pending_type: 'upgrade_account' }, ['Lengkapi Document']],
  [true, { pending_type: 'referral', pending_fields: ['file_upload_npwp'] }, ['Lengkapi Dokumen']],
  [true, { pending_type: 'referral', pending_fields: ['name'] }, []],
  [true, { pending_type: 'other' }, ['Deposit Sekarang']],
  [false, { pending_type: 'reupload_document' }, ['Deposit Sekarang']],
])('a deposit notice with has_feedback %s and %j offers %j', (has_feedback, feedback_data, labels) => {
  render(<ActionBlock view={{ id: 1, has_feedback, feedback_data }} about={{ type: 'DEPOSIT' }} />);
  expect(screen.queryAllByText(/./).map(({ props }) => props.children)).toEqual(labels);
});
