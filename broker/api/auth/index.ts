import type { Operations } from '../../http/operations';
import { password } from './password';
import { pin } from './pin';
import { session } from './session';
import { signUp } from './signUp';

export const auth: Operations[] = [password, pin, session, signUp];
