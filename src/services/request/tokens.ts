import { getAccessTokenObj } from '@/services/storedSession/tokens';
import { store } from '@/store';

const UNREADABLE = 'The tokens could not be read';

/**
 * The session's tokens, or null when there are none. Rejects while the storage can't be read, as on a locked
 * phone: a call without its tokens would end the session.
 */
export const tokensForCall = async () => {
  const tokens = await getAccessTokenObj();
  if (tokens === undefined && store.getState().authorizationReducer.user) throw UNREADABLE;
  return tokens;
};
