import { useNavigation } from '@react-navigation/native';
import { useLayoutEffect } from 'react';

/** Stands in for a page that has no screen yet. Its header is the way back. */
export const NotBuilt = () => {
  const navigation = useNavigation();
  useLayoutEffect(() => navigation.setOptions({ headerShown: true, backShow: true }), [navigation]);
  return null;
};
