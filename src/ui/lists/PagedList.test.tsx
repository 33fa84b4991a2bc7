import { FlashList } from '@shopify/flash-list';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { RefreshControl } from 'react-native';
import { Label } from '../Label';
import { PagedList } from './PagedList';

type State = 'loading' | 'ready' | 'failed';
const actions = { more: jest.fn(), retry: jest.fn(), reload: jest.fn() };
jest.useFakeTimers();
beforeEach(() => Object.values(actions).forEach((action) => action.mockReset()));

const list = (state: State, items: string[]) => (
  <PagedList
    list={{ ...actions, state, items }}
    renderItem={({ item }) => <Label>{item}</Label>}
    skeleton={<Label>skeleton</Label>}
    empty={<Label>empty</Label>}
  />
);
const shown = () =>
  [
    ...['skeleton', 'empty', 'row', 'Coba Lagi'].filter((text) => screen.queryByText(text)),
    ...(screen.queryByLabelText('Memuat') ? ['spinner'] : []),
  ].join(', ');

test.each<[State, string[], string]>([
  ['loading', [], 'skeleton'],
  ['ready', [], 'empty'],
  ['failed', [], 'Coba Lagi'],
  ['loading', ['row'], 'row, spinner'],
  ['ready', ['row'], 'row'],
  ['failed', ['row'], 'row, Coba Lagi'],
])('%s with %j shows: %s', (state, items, expected) => {
  render(list(state, items));
  expect(shown()).toBe(expected);
});

test('a failed page is requested again by the button or by scrolling, never by itself', () => {
  render(list('failed', ['row']));
  const flashList = () => screen.UNSAFE_getByType(FlashList).props;
  flashList().onEndReached();
  expect(actions.more).not.toHaveBeenCalled();

  flashList().onScroll({});
  flashList().onEndReached();
  flashList().onEndReached();
  expect(actions.more).toHaveBeenCalledTimes(1);

  fireEvent.press(screen.getByRole('button', { name: 'Coba Lagi' }));
  expect(actions.retry).toHaveBeenCalledTimes(1);
});

test('a pull reloads, keeps the rows, and spins until the reply', () => {
  const Screen = ({ replied }: { replied: boolean }) => {
    const [requested, setRequested] = useState(false);
    actions.reload.mockImplementation(() => setRequested(true));
    return list(requested && !replied ? 'loading' : 'ready', ['row']);
  };
  const control = () => screen.UNSAFE_getByType(RefreshControl).props;
  render(<Screen replied={false} />);
  act(() => control().onRefresh());
  expect([control().refreshing, shown()]).toEqual([true, 'row']);
  screen.rerender(<Screen replied />);
  expect(control().refreshing).toBe(false);
});
