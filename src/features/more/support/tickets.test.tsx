import { act, fireEvent, screen } from '@testing-library/react-native';
import { navigate, pop } from '@/services/navigation';
import { advanceTime, done, renderRoute, resetApp, serve, signedIn, stack } from '@/services/testing';
import ReplyTicket from './ReplyTicket';
import TicketPage from './TicketPage';

jest.useFakeTimers();

let status_id: number;
let endReply: () => void;

beforeEach(async () => {
  status_id = 2;
  resetApp();
  await signedIn();
  serve((path) => {
    if (!path.endsWith('reply')) return done([{ id: 1, subject: 'Kendala', status_id }]);
    return new Promise((answer) => {
      endReply = () => answer(done());
    });
  });
  renderRoute('TiketHome', { TiketHome: TicketPage, ReplyTicket });
  act(() => navigate('ReplyTicket', { id: 1 }));
  fireEvent.press(screen.getByRole('button', { name: 'Kirim' }));
  await advanceTime(0);
  act(() => pop());
  await advanceTime(0);
});

test('a reply that was left while it was being sent still shows in the list', async () => {
  expect(screen.getByText('Dijawab')).toBeVisible();

  status_id = 1;
  endReply();
  await advanceTime(100);
  expect(screen.getByText('Aktif')).toBeVisible();
  expect(stack()).toEqual(['TiketHome']);
});

test('the next message, begun meanwhile, isn’t lost when the former has been sent', async () => {
  act(() => navigate('ReplyTicket', { id: 2 }));
  fireEvent.changeText(screen.getByLabelText('Tulis Pesan'), 'Pesan kedua');
  endReply();
  await advanceTime(100);
  expect(screen.getByDisplayValue('Pesan kedua')).toBeVisible();
});
