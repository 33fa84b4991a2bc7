import type { ScrollView, View } from 'react-native';
import { currentSizes } from './sizes';
import type { Page } from '@/services/hooks/front';
import { store } from '@/store';
import { homeScrollToElem, measureElement, PAGE_ELEMENT, registerElement, screenReferences } from './tours';

const scrollTo = jest.fn();
const viewAt = (py: number) =>
  ({ measure: (done: (...box: number[]) => void) => done(0, 0, 360, 50, 0, py) }) as unknown as View;

const register = (key: string, view: View, isFocused = true) =>
  registerElement({ key, ref: { current: view }, page: { isFocused: () => isFocused } as Page });

/** Puts a scrolled page under a header that is 56 high. */
const scrolledBy = (offset: number) => {
  screenReferences.homeScroll.current = {
    scrollTo,
    getNativeScrollRef: () => viewAt(56),
    getInnerViewRef: () => viewAt(56 - offset),
  } as unknown as ScrollView;
};

beforeEach(() => jest.clearAllMocks());

it.each([0, 700])('scrolls to a part that comes a moment later, on a page scrolled by %p', async (offset) => {
  scrolledBy(offset);
  const done = homeScrollToElem(PAGE_ELEMENT.homeMenu);
  const unregister = register('homeMenu', viewAt(400 - offset));
  await done;
  unregister();
  expect(scrollTo).toHaveBeenCalledWith({ x: 0, y: 400 + currentSizes().nz(-85), animated: true });
});

it('stays where it is for a part that never comes, and for a page that is not there', async () => {
  scrolledBy(0);
  register('claBtn', viewAt(300));
  await homeScrollToElem('nowhere');
  await homeScrollToElem(PAGE_ELEMENT.claBtn, 'accountScroll', 0);
  expect(scrollTo).not.toHaveBeenCalled();
});

it('measures what is in front, and finds nothing on a hidden tab', async () => {
  const placeOf = async (key: string) => {
    await measureElement(key);
    return store.getState().generalReducer.layoutElements.find((one) => one.key === key)?.element.py;
  };
  register('productTabs', viewAt(50));
  register('productTabs', viewAt(90), false);
  expect(await placeOf('productTabs')).toBe(50);
  register('depositMethods', viewAt(300), false);
  expect(await placeOf('depositMethods')).toBeUndefined();
});
