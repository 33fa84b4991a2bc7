import { use } from 'react';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { useKeyboardShown } from './useKeyboardShown';

/** The height to leave free for the system's bar at the bottom: none while the keyboard covers that bar. */
export const useBarInset = () => {
  const inset = use(SafeAreaInsetsContext)?.bottom ?? 0;
  return useKeyboardShown() ? 0 : inset;
};
