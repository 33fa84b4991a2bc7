import { useRoute } from '@react-navigation/native';
import type { ParamsOf } from './params';
import type { RouteName, TabName } from './routeNames';

/** What the page that calls it was opened with: `useParams<'Filter'>()`. */
export const useParams = <Name extends RouteName | TabName>() =>
  (useRoute().params ?? {}) as Partial<ParamsOf<Name>>;
