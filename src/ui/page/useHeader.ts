import { useNavigation } from '@react-navigation/native';
import { useLayoutEffect } from 'react';
import type { HeaderOptions } from './NavigationHeader';

interface PageOptions extends HeaderOptions {
  headerShown?: boolean;
}

/** Overrides the route's header options for the calling page. */
export const useHeader = (options: PageOptions) => {
  const navigation = useNavigation();
  useLayoutEffect(() => navigation.setOptions(options), [navigation, options]);
};
