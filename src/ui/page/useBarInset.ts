import { use } from 'react';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { useKeyboardShown } from './useKeyboardShown';

/** The room that the system's bar needs under a view that rides on the keyboard, which covers that bar. */
export const useBarInset = () => {
  const inset = use(SafeAreaInsetsContext)?.bottom ?? 0;
  return useKeyboardShown() ? 0 : inset;
};
