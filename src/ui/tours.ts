import { createRef } from 'react';
import type { ScrollView } from 'react-native';
import { store } from '@/store';
import type { TourKey } from '@/store/session';
import { isIphoneXorAbove } from './screen';
import { nz } from './sizes';

/** The parts of pages that the onboarding tours point at. `useLayoutElement` tells where each stands. */
export const PAGE_ELEMENT = {
  balanceHeader: 'balanceHeader',
  homeMenu: 'homeMenu',
  signalSlider: 'signalSlider',
  TOPMOVER: 'topMover',
  claBtn: 'claBtn',
  accountSummary: 'accountSummary',
  accountBenefit: 'accountBenefit',
  editProfile: 'editProfile',
  accountList: 'accountList',
  bankInformation: 'bankInformation',
  accountHelp: 'accountHelp',
  marketFilterSlider: 'marketFilterSlider',
  marketSearch: 'marketSearch',
  accountListCard: 'accountListCard',
  accountListMore: 'accountListMore',
} as const;

/** The scroll views that tours move. Their pages attach them. */
export const screenReferences = {
  homeScroll: createRef<ScrollView>(),
  accountScroll: createRef<ScrollView>(),
};

/** Scrolls to a part of a page; without an offset it comes to stand below the header. */
export const homeScrollToElem = async (
  key: string,
  scroll: keyof typeof screenReferences = 'homeScroll',
  offset = nz(-85),
) => {
  // A part that has only just been drawn is measured a moment later.
  if (!findElement(key)) await new Promise((resolve) => setTimeout(resolve, 50));
  const { py } = findElement(key) ?? {};
  if (py !== undefined) screenReferences[scroll].current?.scrollTo({ x: 0, y: py + offset, animated: true });
};

const findElement = (key: string) =>
  store.getState().generalReducer.layoutElements.find((known) => known.key === key)?.element;

/** Tours stand a little higher on phones with a notch. */
export const extendTourCalculate = (top = 0) => (isIphoneXorAbove() ? top - 10 : top);

export const hasDoneTutorial = (tour: TourKey) =>
  store.getState().authorizationReducer.completedTutorial.includes(tour);
