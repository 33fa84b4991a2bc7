import { store } from '@/store';
import { firstRoute } from './firstRoute';

const stateWith = (session: object, general: object) => {
  const state = store.getState();
  return {
    ...state,
    authorizationReducer: { ...state.authorizationReducer, ...session },
    generalReducer: { ...state.generalReducer, ...general },
  };
};
const keys = { hasStoredPin: true, hasRefreshToken: true };

test.each([
  ['videoOnboarding', 'a first start', keys, { viewPrelogin: false }],
  ['pinRegistration', 'a user who can come back by PIN', keys, { viewPrelogin: true }],
  ['Login', 'a PIN without a token', { ...keys, hasRefreshToken: false }, { viewPrelogin: true }],
  ['Login', 'a token without a PIN', { ...keys, hasStoredPin: false }, { viewPrelogin: true }],
  ['Dashboard', 'a session that goes on', { inLoginSession: true }, { viewPrelogin: false }],
])('%s for %s', (first, _case, session, general) => {
  expect(firstRoute(stateWith(session, general))).toBe(first);
});
