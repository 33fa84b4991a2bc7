import { useEffect, useState } from 'react';
import { unmountAdjust } from '@/services/analytics';
import { messageSubscriber } from '@/services/push';
import { RootHandler } from './RootHandler';
import { RootNavigator } from './RootNavigator';
import { startUp } from './startUp';
import { AppProviders } from './AppProviders';

export const App = () => {
  const [isReady, setReady] = useState(false);
  useEffect(() => {
    void startUp(() => setReady(true));
    return () => {
      messageSubscriber();
      unmountAdjust();
    };
  }, []);
  return (
    isReady && (
      <AppProviders>
        <RootNavigator />
        <RootHandler />
      </AppProviders>
    )
  );
};
