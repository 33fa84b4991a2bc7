import { useAppSelector } from '@/store';

/** The question once the gateway knows this client: asked before, it would never be answered. */
export const useGatewayQuestion = <Question>(question: Question) =>
  useAppSelector((state) => state.authorizationReducer.metaTokenResult) ? question : null;
