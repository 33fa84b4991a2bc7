import type { Operations } from '../../http/operations';
import { password } from './password';
import { pin } from './pin';
import { session } from './session';
import { signUp } from './signUp';

/** Sign-in, PIN, passwords and the demo registration. */
export const auth: Operations[] = [password, pin, session, signUp];
