import { store } from '..';
import { closeTutorialScreen, openTutorialScreen } from './tours';

const tutorial = () => store.getState().generalReducer.tutorial;

it.each([
  [[], {}],
  [[true], { isSentiment: true }],
  [[true, true], { isEwallet: true }],
  [[false, false, true], { isArd: true }],
])('opens a tour in the variant of %j', (flags, variant) => {
  store.dispatch(openTutorialScreen('PRODUCT_DETAIL_TOUR', ...flags));
  const none = { isSentiment: false, isEwallet: false, isArd: false };
  expect(tutorial()).toEqual({ visible: true, activeTutorial: 'PRODUCT_DETAIL_TOUR', ...none, ...variant });
});

it('notes a closed tour as finished, once', () => {
  for (let round = 0; round < 2; round += 1) {
    store.dispatch(openTutorialScreen('HOME_TUTORIAL'));
    store.dispatch(closeTutorialScreen());
  }
  store.dispatch(closeTutorialScreen());
  expect(store.getState().authorizationReducer.completedTutorial).toEqual(['HOME_TUTORIAL']);
  expect(tutorial()).toMatchObject({ visible: false, activeTutorial: '' });
});
