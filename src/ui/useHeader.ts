import { useNavigation } from '@react-navigation/native';
import { useLayoutEffect } from 'react';
import type { HeaderOptions } from './NavigationHeader';

interface PageOptions extends HeaderOptions {
  headerShown?: boolean;
  gestureEnabled?: boolean;
}

/** Changes the header of the page that calls it, over what the table of options says. */
export const useHeader = (options: PageOptions) => {
  const navigation = useNavigation();
  useLayoutEffect(() => navigation.setOptions(options), [navigation, options]);
};
