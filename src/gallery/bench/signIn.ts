import { localOrigin } from '@/platform/host';
import { storeAccessTokenObj } from '@/services/session';
import { store } from '@/store';
import { setCurrentActiveAccount, setUser } from '@/store/session';

/** Signs the demo client in without the pages for it. */
export const signIn = async () => {
  const reply = await fetch(`${localOrigin}/control/sessions`, {
    method: 'POST',
    headers: { 'Content-Type': 'application/json' },
    body: JSON.stringify({ email: 'demo@qiva.test' }),
  });
  const { tokens, user } = await reply.json();
  await storeAccessTokenObj(tokens);
  store.dispatch(setUser(user));
  store.dispatch(setCurrentActiveAccount({ id: '800101' }));
};
