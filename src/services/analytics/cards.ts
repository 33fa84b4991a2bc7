import { PROTIPS } from '@/config/constants';
import type { ActiveAccount } from '@/model/account';
import type { ContentCard } from '@/model/messages';
import { fetchContentCards } from '@/platform/vendors/braze';
import { store } from '@/store';
import { activeAccountSelector, brazeTrIdSelector } from '@/store/selectors';
import { setBrazeContentCards, setBrazeProTips } from '@/store/session';
import { whenIdentified } from './identified';

/** Refreshes the client's content cards. A failure leaves them unchanged. */
export const getContentCard = () =>
  whenIdentified(async (client) => {
    const cards = await fetchContentCards();
    if (!cards || brazeTrIdSelector(store.getState()) !== client) return;
    finderProTips(cards);
    store.dispatch(setBrazeContentCards(contentCardFinder(cards, activeAccountSelector(store.getState()))));
  });

/** The home cards for an account, in the order of their priority; those for this account alone come first. */
export const contentCardFinder = (cards: ContentCard[] = [], account: Partial<ActiveAccount> = {}) => {
  const home = inOrderOf('priority', cards.filter(isHomeCard));
  const isFor = (test: (screen: string) => boolean) => home.filter((card) => test(screenOf(card)));
  if (account.is_demo_account) return isFor((screen) => screen.includes('demo'));
  const own = `${LIVE}${account.id}`;
  return [
    ...isFor((screen) => screen === own && screen !== LIVE),
    ...isFor((screen) => screen !== '' && screen.length < 9 && !screen.includes('demo')),
  ];
};

/** Picks the pro tips from the cards and stores them. */
const finderProTips = (cards: ContentCard[]) => {
  const group = (name: keyof typeof PROTIPS) =>
    inOrderOf(
      'slide',
      cards.filter((card) => screenOf(card) === PROTIPS[name]),
    );
  store.dispatch(setBrazeProTips({ underSignal: group('underSignal'), underBenner: group('underBenner') }));
};

const LIVE = 'homelive';

const screenOf = ({ extras }: ContentCard) => extras?.screen ?? '';

const isHomeCard = (card: ContentCard) =>
  Boolean(card.cardDescription) &&
  (['homedemo', LIVE].includes(screenOf(card)) || Number(card.extras?.priority) > 0);

const inOrderOf = (extra: 'priority' | 'slide', cards: ContentCard[]) => {
  const place = ({ extras }: ContentCard) => Number(extras?.[extra]) || 0;
  return [...cards].sort((one, other) => place(one) - place(other));
};
