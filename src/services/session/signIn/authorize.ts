import type { AccessTokenObj, User } from '@/model/account';
import { requireData } from '@/pure/signInFailure';
import { getDashboardInitialData } from '@/services/api/user';
import { reset } from '@/services/navigation';
import { attempt, sessionScope } from '@/services/scopes';
import { store } from '@/store';
import { closePinDialog } from '@/store/overlays';
import { setHasStoredPin, setSignInPending } from '@/store/session';
import { enterSession, isRegenerated } from './enterSession';
import { obtainTokens, type SignInProof } from './obtainTokens';
import { openSession } from './openSession';

/** "handedOver": another page continues the sign-in or has ended it, so the caller must stop. */
export type SignInOutcome = 'done' | 'handedOver';

/**
 * Runs every sign-in, from the credentials to the first page. Rejects with a `SignInFailure`, or with a text
 * when the server was unreachable.
 */
export const userAuthorize = async (proof: SignInProof): Promise<SignInOutcome> => {
  if (await signIn(proof)) return 'done';
  closePinDialog();
  return 'handedOver';
};

const signIn = async (proof: SignInProof) => {
  const granted = await attempt(async (span) => {
    const tokens = await obtainTokens(proof, span);
    const reply = tokens && (await span.run(getDashboardInitialData));
    const user = requireData(reply);
    return tokens && user && { tokens, user };
  });
  if (!granted) return false;

  const { tokens, user } = granted;
  // When this PIN or password completes a sign-in by e-mail, the client has seen the welcome page already.
  const isWelcomed =
    store.getState().authorizationReducer.isSignInPending && ['pin', 'password'].includes(proof.mode);
  store.dispatch(setSignInPending(true));
  const session = sessionScope.current();
  const account = await openSession(user);
  if (!account || session.isOver()) return false;

  const isWelcomeDue = isRegenerated(user) && !isWelcomed;
  const enter = () => session.run(() => enterSession(user, account, proof.mode, isWelcomeDue));
  if (redirectIfRequired(tokens, user, proof.mode, enter)) return false;
  await enter();
  return true;
};

/** A forced password change, PIN creation or PIN check comes before the dashboard. */
const redirectIfRequired = (
  tokens: AccessTokenObj,
  user: User,
  mode: SignInProof['mode'],
  enter: () => Promise<unknown>,
) => {
  if (tokens.is_force_change_password) reset('ForceUpdatePassword', { authCallback: enter });
  else if (tokens.is_force_set_pin) reset('pinRegistration', { mode: 'REGISTRATION' });
  else if (mode === 'email' && tokens.is_force_set_pin === false && tokens.is_pin_already_exist) {
    store.dispatch(setHasStoredPin(true));
    const params = { mode: 'VERIFY_PIN' } as const;
    if (isRegenerated(user)) reset('ReactiveDemo', { redirect: 'pinRegistration', params });
    else reset('pinRegistration', params);
  } else return false;
  return true;
};
