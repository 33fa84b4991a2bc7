import { join } from '../join';
import { client, type ClientState } from './client';
import { outreach, type OutreachState } from './outreach';
import { products, type ProductsState } from './products';
import { signIn, type SignInState } from './signIn';

export * from './client';
export * from './outreach';
export * from './products';
export * from './signIn';

export type SessionState = ClientState & SignInState & ProductsState & OutreachState;

export const sessionReducer = join<SessionState>(client, signIn, products, outreach);
