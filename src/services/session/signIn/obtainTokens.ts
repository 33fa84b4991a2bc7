import type { AccessTokenObj } from '@/model/account';
import { secrets } from '@/platform/security/secrets';
import { requireData } from '@/pure/signInFailure';
import { getAccessToken, login } from '@/services/api/auth';
import type { Span } from '@/services/scopes';
import { storePinToLocal } from '@/services/storedSession/pin';
import { getAuthorizationCode, storeAuthorizationCode } from '@/services/storedSession/profile';
import { answered } from '@/services/storedSession/secureEntry';
import { storeAccessTokenObj } from '@/services/storedSession/tokens';
import { store } from '@/store';
import { activeSalesCodeSelector } from '@/store/selectors';
import { setHasRefreshToken, setUserLoginData } from '@/store/session';
import { describeDevice } from './device';
import { requestMetaAccessToken } from '../account/gatewayToken';
import { verifyPinData } from '../secrets/pinCheck';

/** What the user authenticates with. */
export type SignInProof =
  | { mode: 'email'; username: string; password: string }
  | { mode: 'pin'; pin: string }
  | { mode: 'password'; password: string }
  /** No credentials: the session continues after a PIN was created. */
  | { mode: 'redirect' | 'registerDashboard' };

/**
 * Gets the session's tokens, with the flags for a forced password change or PIN. Undefined when the user has
 * been redirected meanwhile.
 */
export const obtainTokens = async (
  proof: SignInProof,
  attempt: Span,
): Promise<AccessTokenObj | undefined> => {
  switch (proof.mode) {
    case 'email':
      return byEmail(proof.username, proof.password, attempt);
    case 'pin':
      return byPin(proof.pin);
    case 'password':
      return saveTokens((await verifyPinData('LOGIN', { password: proof.password }))?.tokens);
    default:
      return {};
  }
};

const byEmail = async (username: string, password: string, attempt: Span) => {
  const device = await describeDevice();
  const link = activeSalesCodeSelector(store.getState())?.link_params;
  const origin = { alias: link?.sales_code, alias_type: link?.type };
  const { ip_address } = device;
  const logIn = () => login({ username, password, ip_address, ...origin });
  const code = requireData(await attempt.run(logIn));
  if (!code) return undefined;
  await answered(secrets.keepFor(username));
  await storeAuthorizationCode(code);
  const { authorization_code = '' } = (await getAuthorizationCode()) ?? {};
  const exchange = () => getAccessToken({ authorization_code, ...device });
  const answer = await attempt.run(exchange);
  const tokens = await saveTokens(requireData(answer));
  if (!tokens) return undefined;
  const { isAgreeToRemember } = store.getState().authorizationReducer.userLoginData;
  store.dispatch(setUserLoginData({ email: username, checkboxValue: isAgreeToRemember }));
  void attempt.run(() => requestMetaAccessToken());
  return tokens;
};

const byPin = async (pin: string) => {
  const tokens = await saveTokens((await verifyPinData('LOGIN', { pin }))?.tokens);
  if (tokens) await storePinToLocal(pin);
  return tokens;
};

/** With tokens on the device, the next start can ask for the PIN alone. */
const saveTokens = async (tokens: AccessTokenObj | undefined) => {
  if (!tokens) return undefined;
  await storeAccessTokenObj(tokens);
  store.dispatch(setHasRefreshToken(true));
  return tokens;
};
