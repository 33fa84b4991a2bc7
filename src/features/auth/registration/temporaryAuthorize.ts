import { requireData } from '@/pure/signInFailure';
import { generateApiToken } from '@/services/api/auth';
import { store } from '@/store';
import { setTemporaryUser } from '@/store/session';

/** Gets the temporary token that a registration needs. Undefined when the user has left the page. */
export const temporaryAuthorize = async ({
  name,
  email,
  phone,
}: Record<'name' | 'email' | 'phone', string>) => {
  const grant = requireData(await generateApiToken({ email, name }));
  if (!grant) return undefined;
  const user = { name, email, phone, access_token: grant.data };
  store.dispatch(setTemporaryUser(user));
  return user;
};
