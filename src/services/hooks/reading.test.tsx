import { addEventListener, type NetInfoState } from '@react-native-community/netinfo';
import { act, renderHook } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { Provider } from 'react-redux';
import { store } from '@/store';
import { setCurrentActiveAccount } from '@/store/session';
import { useLoad } from './useLoad';
import { usePagedList } from './usePagedList';

const wrapper = ({ children }: PropsWithChildren) => <Provider store={store}>{children}</Provider>;

/** A server that answers when the test says so, in any order. */
const calls: { question: unknown; answer: (reply: unknown) => Promise<void>; fail: () => Promise<void> }[] =
  [];
const ask = jest.fn(
  (question: unknown) =>
    new Promise<never>((resolve, reject) => {
      calls.push({
        question,
        answer: (reply) => act(async () => resolve(reply as never)),
        fail: () => act(async () => reject('Network Error')),
      });
    }),
);
beforeEach(() => calls.splice(0));

describe('useLoad', () => {
  const open = (search: string | null) =>
    renderHook(({ search }: { search: string | null }) => useLoad(ask, search === null ? null : { search }), {
      wrapper,
      initialProps: { search },
    });

  test('only the answer to the newest question counts', async () => {
    const { result, rerender } = open(null);
    expect(result.current.state).toBe('idle');
    rerender({ search: 'eur' });
    rerender({ search: 'euru' });
    await calls[1]!.answer({ data: 'newest' });
    await calls[0]!.answer({ data: 'overtaken' });
    expect(result.current).toMatchObject({ state: 'ready', data: 'newest' });

    rerender({ search: 'xau' });
    expect(result.current).toMatchObject({ state: 'loading', data: undefined });
  });

  test('another account is another question', async () => {
    const { result } = open('eur');
    act(() => void store.dispatch(setCurrentActiveAccount({ id: '700202' })));
    await calls[0]!.answer({ data: 'of the old account' });
    expect(result.current).toMatchObject({ state: 'loading', data: undefined });
    await calls[1]!.answer({ data: 'of the new account' });
    expect(result.current.data).toBe('of the new account');
  });

  test('a failed read can be repeated, and keeps what was there', async () => {
    const { result } = open('eur');
    await calls[0]!.answer({ status: 0, data: 'refused' });
    expect(result.current).toMatchObject({ state: 'failed', data: undefined });

    act(() => result.current.reload());
    expect(result.current.state).toBe('loading');
    await calls[1]!.answer({ data: 'first' });
    act(() => result.current.reload());
    await calls[2]!.fail();
    expect(result.current).toMatchObject({ state: 'failed', data: 'first' });
  });

  test('a lost read is repeated once the connection is back', async () => {
    const { result } = open('eur');
    await calls[0]!.fail();
    const [tell] = jest.mocked(addEventListener).mock.lastCall!;
    act(() => [false, true].forEach((isConnected) => tell({ isConnected } as NetInfoState)));
    await calls[1]!.answer({ data: 'there' });
    expect(result.current.data).toBe('there');
  });

  test('hands on the whole reply, and the refusal of the latest request only', async () => {
    const { result } = open('eur');
    await calls[0]!.answer({ status: 0, errors: { message: { id: 'Tutup' } } });
    expect(result.current.refusal).toMatchObject({ text: 'Tutup', reply: { status: 0 } });
    act(() => result.current.reload());
    expect(result.current.refusal).toBeUndefined();
    await calls[1]!.answer({ data: 1, message: 'beside' });
    expect(result.current.reply).toEqual({ data: 1, message: 'beside' });
  });

  test('null is no data', async () => {
    const { result } = open('eur');
    await calls[0]!.answer({ data: null });
    expect(result.current).toMatchObject({ state: 'ready', data: undefined });
  });
});

describe('usePagedList', () => {
  const open = () =>
    renderHook(({ status }: { status: string }) => usePagedList(ask, { status }), {
      wrapper,
      initialProps: { status: 'all' },
    });
  const page = (...data: string[]) => ({ data, totalCount: 3 });

  test('reads page after page up to the total, and a failed one again', async () => {
    const { result } = open();
    await calls[0]!.answer(page('a'));
    act(() => result.current.more());
    act(() => result.current.more());
    expect(result.current).toMatchObject({ state: 'loading', items: ['a'] });
    await calls[1]!.fail();
    expect(result.current).toMatchObject({ state: 'failed', items: ['a'] });
    act(() => result.current.retry());
    await calls[2]!.answer(page('b'));
    act(() => result.current.more());
    await calls[3]!.answer(page('c'));
    act(() => result.current.more());

    expect(result.current).toMatchObject({ state: 'ready', items: ['a', 'b', 'c'], total: 3 });
    expect(calls.map(({ question }) => question)).toEqual(
      [1, 2, 2, 3].map((n) => ({ status: 'all', page: n })),
    );
  });

  test('pages of an earlier filter never mix in', async () => {
    const { result, rerender } = open();
    await calls[0]!.answer(page('a'));
    act(() => result.current.more());
    rerender({ status: 'done' });
    expect(result.current).toMatchObject({ state: 'loading', items: [] });
    await calls[1]!.answer(page('b'));
    expect(result.current.items).toEqual([]);
    await calls[2]!.answer(page('x'));
    expect(calls[2]!.question).toEqual({ status: 'done', page: 1 });
    expect(result.current.items).toEqual(['x']);
  });

  test('pulled down, the list starts over and stays until the new one is there', async () => {
    const { result } = open();
    await calls[0]!.answer(page('a'));
    act(() => result.current.more());
    await calls[1]!.answer(page('b'));
    act(() => result.current.reload());
    expect(result.current).toMatchObject({ state: 'loading', items: ['a', 'b'] });
    await calls[2]!.answer(page('new'));
    expect(result.current.items).toEqual(['new']);
  });

  test('reads a reply of another shape, and the end of the list repeats a failed page', async () => {
    type Reply = { data: { rows: string[]; count: string } };
    const select = ({ data }: Reply) => ({ items: data.rows, total: data.count });
    const { result } = renderHook(() => usePagedList(ask, {}, { select, omitFirstPage: true }), { wrapper });
    const first = { data: { rows: ['a'], count: '2' } };
    await calls[0]!.answer(first);
    act(() => result.current.more());
    await calls[1]!.fail();
    act(() => result.current.more());
    await calls[2]!.answer({ data: { rows: ['b'], count: '2' } });
    act(() => result.current.more());

    expect(result.current).toMatchObject({ items: ['a', 'b'], total: 2, firstReply: first });
    expect(calls.map(({ question }) => question)).toStrictEqual([{}, { page: 2 }, { page: 2 }]);
  });

  test('an empty page does not end a list that has more', async () => {
    const { result } = open();
    await calls[0]!.answer(page('a'));
    act(() => result.current.more());
    await calls[1]!.answer(page());
    expect(result.current.isStalled).toBe(true);
    act(() => result.current.more());
    await calls[2]!.answer(page('b', 'c'));
    expect(result.current).toMatchObject({ items: ['a', 'b', 'c'], isStalled: false });
  });

  test('null is an empty page', async () => {
    const { result } = open();
    await calls[0]!.answer({ data: null, totalCount: null });
    expect(result.current).toMatchObject({ state: 'ready', items: [], total: 0 });
  });
});
