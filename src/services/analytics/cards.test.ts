import type { ContentCard } from '@/model/messages';
import { fetchContentCards } from '@/platform/vendors/braze';
import { resetApp } from '@/services/testing';
import { store } from '@/store';
import { forgetUser } from '@/store/forgetUser';
import { setCurrentActiveAccount, setUserTrId } from '@/store/session';
import { contentCardFinder, getContentCard } from './cards';

jest.mock('@/platform/vendors/braze');

const card = (id: string, screen: string, extras = {}): ContentCard => ({
  id,
  cardDescription: 'A text',
  extras: { screen, ...extras },
});

const CARDS: ContentCard[] = [
  card('late', 'homelive', { priority: '10' }),
  card('early', 'homelive', { priority: '2' }),
  card('own', 'homelive700201', { priority: '3' }),
  card('someone else’s', 'homelive700202', { priority: '1' }),
  card('own without priority', 'homelive700201'),
  card('demo', 'homedemo', { priority: '5' }),
  card('another demo', 'promodemo_2026', { priority: '4' }),
  { ...card('silent', 'homedemo', { priority: '1' }), cardDescription: '' },
  { id: 'nowhere', cardDescription: 'A text' },
  card('tenth tip', 'protips1_prod', { slide: '10' }),
  card('second tip', 'protips1_prod', { slide: '2' }),
  card('tip', 'protips2_prod', { slide: '1' }),
];

const ids = (cards?: ContentCard[]) => cards?.map(({ id }) => id);

test.each([
  ['a live account', { id: '700201', is_demo_account: false }, ['own', 'early', 'late']],
  ['a demo account', { id: '800101', is_demo_account: true }, ['another demo', 'demo']],
  ['no account', { id: '' }, ['early', 'late']],
])('the home cards of %s', (_name, account, expected) => {
  expect(ids(contentCardFinder(CARDS, account))).toEqual(expected);
});

describe('fetching', () => {
  const session = () => store.getState().authorizationReducer;
  const settle = () => new Promise(process.nextTick);

  beforeEach(() => {
    resetApp();
    jest.mocked(fetchContentCards).mockReset().mockResolvedValue(CARDS);
  });

  test('waits for the client, and sorts the cards out for the account of that moment', async () => {
    getContentCard();
    await settle();
    expect(fetchContentCards).not.toHaveBeenCalled();
    store.dispatch(setUserTrId('secret-7'));
    store.dispatch(setCurrentActiveAccount({ id: '800101', is_demo_account: true }));
    await settle();
    expect(ids(session().brazeData.content_cards)).toEqual(['another demo', 'demo']);
    expect(ids(session().brazeProTips.underSignal)).toEqual(['second tip', 'tenth tip']);
    expect(ids(session().brazeProTips.underBenner)).toEqual(['tip']);

    jest.mocked(fetchContentCards).mockResolvedValue(undefined);
    getContentCard();
    await settle();
    expect(session().brazeData.content_cards).toHaveLength(2);
  });

  test('brings nothing to whoever comes after the client', async () => {
    store.dispatch(setUserTrId('secret-7'));
    getContentCard();
    store.dispatch(forgetUser());
    await settle();
    expect(session().brazeData.content_cards).toEqual([]);
  });
});
