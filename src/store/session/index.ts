import { join } from '../join';
import { client, type ClientState } from './client';
import { engagement, type EngagementState } from './engagement';
import { products, type ProductsState } from './products';
import { signIn, type SignInState } from './signIn';

export * from './client';
export * from './engagement';
export * from './products';
export * from './signIn';

export type SessionState = ClientState & SignInState & ProductsState & EngagementState;

export const sessionReducer = join<SessionState>(client, signIn, products, engagement);
