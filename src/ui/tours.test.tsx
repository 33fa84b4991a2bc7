import type { ScrollView, View } from 'react-native';
import { nz } from './sizes';
import type { Page } from '@/services/hooks/front';
import { store } from '@/store';
import { homeScrollToElem, measureElement, PAGE_ELEMENT, registerElement, screenReferences } from './tours';

const scrollTo = jest.fn();
const viewAt = (py: number) =>
  ({ measure: (done: (...box: number[]) => void) => done(0, 0, 360, 50, 0, py) }) as unknown as View;

/** A page under a header of 56. */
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
  const unregister = registerElement('homeMenu', { ref: { current: viewAt(400 - offset) }, page: undefined });
  await done;
  unregister();
  expect(scrollTo).toHaveBeenCalledWith({ x: 0, y: 400 + nz(-85), animated: true });
});

it('stays where it is for a part that never comes, and for a page that is not there', async () => {
  scrolledBy(0);
  registerElement('claBtn', { ref: { current: viewAt(300) }, page: undefined });
  await homeScrollToElem('nowhere');
  await homeScrollToElem(PAGE_ELEMENT.claBtn, 'accountScroll', 0);
  expect(scrollTo).not.toHaveBeenCalled();
});

it.each([
  ['shown', true, 300],
  ['hidden', false, undefined],
])('a part on a %s tab has its place or none', async (_, isFocused, py) => {
  const page = { isFocused: () => isFocused } as Page;
  registerElement('depositMethods', { ref: { current: viewAt(300) }, page });
  await measureElement('depositMethods');
  const stored = store.getState().generalReducer.layoutElements;
  expect(stored.find(({ key }) => key === 'depositMethods')?.element.py).toBe(py);
});
