import { createRef, type RefObject } from 'react';
import type { ScrollView, View } from 'react-native';
import { shallowEqual } from 'react-redux';
import { wait } from '@/platform/wait';
import { isInFront, type Page } from '@/services/hooks/front';
import { store } from '@/store';
import { type LayoutElement, pushLayoutElement } from '@/store/general';
import type { TourKey } from '@/store/session';
import { currentSizes } from './sizes';

/** The parts of pages that the onboarding tours point at. `useLayoutElement` stores their positions. */
export const PAGE_ELEMENT = {
  balanceHeader: 'balanceHeader',
  accountChoice: 'accountChoice',
  moreTab: 'moreTab',
  homeMenu: 'homeMenu',
  signalSlider: 'signalSlider',
  TOPMOVER: 'topMover',
  accountHeader: 'accountHeader',
  claBtn: 'claBtn',
  accountSummary: 'accountSummary',
  accountBenefit: 'accountBenefit',
  editProfile: 'editProfile',
  accountList: 'accountList',
  bankInformation: 'bankInformation',
  accountHelp: 'accountHelp',
  marketFilterSlider: 'marketFilterSlider',
  marketFavorites: 'marketFavorites',
  marketSearch: 'marketSearch',
  accountListCard: 'accountListCard',
  accountListMore: 'accountListMore',
  depositAccount: 'depositAccount',
  rewardPoints: 'rewardPoints',
  dailyRange: 'dailyRange',
  signalChart: 'signalChart',
  tradePrices: 'tradePrices',
  tradeDirection: 'tradeDirection',
  orderTabs: 'orderTabs',
  signalTabs: 'signalTabs',
  signalSources: 'signalSources',
  trendingProduct: 'trendingProduct',
  productTabs: 'productTabs',
  chartOrderBar: 'chartOrderBar',
  oneClickSwitch: 'oneClickSwitch',
  chartToolBar: 'chartToolBar',
  depositTabs: 'depositTabs',
  depositMethods: 'depositMethods',
  depositEWallet: 'depositEWallet',
  depositGuide: 'depositGuide',
  educationTabs: 'educationTabs',
  courseSearch: 'courseSearch',
  rewardGallery: 'rewardGallery',
} as const;

/** The key of one tab of a registered tab bar. */
export const tabElement = (bar: string, position: number) => `${bar} ${position}`;

/** The views that tours scroll. Their pages attach these refs. */
export const screenReferences = {
  homeScroll: createRef<ScrollView>(),
  accountScroll: createRef<ScrollView>(),
};

interface PageElement {
  key: string;
  ref: RefObject<View | null>;
  page: Page;
}

const elements = new Set<PageElement>();

/** Returns the function that unregisters it. */
export const registerElement = (element: PageElement) => {
  elements.add(element);
  return () => void elements.delete(element);
};

/** Looks only at the page in front: a page can be open twice, and hidden tabs register elements too. */
const findElement = (wanted: string) =>
  [...elements].findLast(({ key, page }) => key === wanted && isInFront(page))?.ref.current;

const measure = (view?: Pick<View, 'measure'> | null) =>
  new Promise<LayoutElement['element'] | undefined>((resolve) => {
    if (!view) resolve(undefined);
    else view.measure((fx, fy, width, height, px, py) => resolve({ fx, fy, width, height, px, py }));
  });

/** Stores an element's current position in the window, or that it has none. */
export const measureElement = async (key: string) => {
  const element = (await measure(findElement(key))) ?? {};
  const known = store.getState().generalReducer.layoutElements.find((one) => one.key === key);
  if (!shallowEqual(element, known?.element ?? {})) store.dispatch(pushLayoutElement(key, element));
};

/** React Native's types lack this method. */
type Scroller = ScrollView & { getInnerViewRef: () => View | null };

/** Scrolls a part of a page to `-offset` below the window's top, by default to just under the header. */
export const homeScrollToElem = async (
  key: string,
  scroll: keyof typeof screenReferences = 'homeScroll',
  offset = currentSizes().nz(-85),
) => {
  // The element may be about to mount.
  if (!findElement(key)) await wait(50);
  const scroller = screenReferences[scroll].current as Scroller | null;
  const views = [findElement(key), scroller?.getInnerViewRef(), scroller?.getNativeScrollRef()];
  const [part, content, frame] = (await Promise.all(views.map(measure))).map((box) => box?.py);
  if (part === undefined || content === undefined || frame === undefined) return;
  const scrolled = frame - content;
  scroller?.scrollTo({ x: 0, y: part + scrolled + offset, animated: true });
};

export const hasDoneTutorial = (tour: TourKey) =>
  store.getState().authorizationReducer.completedTutorial.includes(tour);
