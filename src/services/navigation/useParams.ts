import { useRoute } from '@react-navigation/native';
import type { ParamsOf } from './params';
import type { RouteName, TabName } from './routeOptions';

/** The calling page's route parameters: `useParams<'Filter'>()`. */
export const useParams = <Name extends RouteName | TabName>() =>
  (useRoute().params ?? {}) as Partial<ParamsOf<Name>>;
