import { useAppSelector } from '@/store';

/** The payload once the client has a gateway token, null before: the call would be refused. */
export const useGatewayPayload = <Payload>(payload: Payload) =>
  useAppSelector((state) => state.authorizationReducer.metaTokenResult) ? payload : null;
