import { ScrollView } from 'react-native';
import { store } from '@/store';
import { pushLayoutElement } from '@/store/general';
import { nz } from './sizes';
import { homeScrollToElem, PAGE_ELEMENT, screenReferences } from './tours';

const scrollTo = jest.fn();
const register = (key: string, py: number) => store.dispatch(pushLayoutElement(key, { py }));

beforeEach(() => {
  jest.clearAllMocks();
  screenReferences.homeScroll.current = { scrollTo } as unknown as ScrollView;
});

it('scrolls to a part that is measured a moment after the call', async () => {
  const done = homeScrollToElem(PAGE_ELEMENT.homeMenu);
  setTimeout(() => register('homeMenu', 400), 30);
  await done;
  expect(scrollTo).toHaveBeenCalledWith({ x: 0, y: 400 + nz(-85), animated: true });
});

it('stays where it is for a part that never comes, and for a page that is not there', async () => {
  register('claBtn', 300);
  await homeScrollToElem('nowhere');
  await homeScrollToElem(PAGE_ELEMENT.claBtn, 'accountScroll', 0);
  expect(scrollTo).not.toHaveBeenCalled();
});
