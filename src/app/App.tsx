import { useEffect, useState } from 'react';
import { StatusBar } from 'react-native';
import { initialWindowMetrics, SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import { Overlays } from '@/overlays/Overlays';
import { RootToast } from '@/overlays/RootToast';
import { onFrameChange } from '@/platform/frame';
import { makeid } from '@/pure/ids';
import { store } from '@/store';
import { LayerHost } from '@/ui/Layer';
import { changeDimensionSize } from '@/ui/sizes';
import { DimensionContext } from '@/ui/styles';
import { RootNavigator } from './RootNavigator';
import { startUp } from './startUp';

export const App = () => {
  const [isReady, setReady] = useState(false);
  const [dimension, setDimension] = useState(() => makeid(12));

  useEffect(() => void startUp(() => setReady(true)), []);
  useEffect(
    () =>
      onFrameChange(() => {
        changeDimensionSize();
        setDimension(makeid(12));
      }),
    [],
  );

  if (!isReady) return null;
  return (
    <Provider store={store}>
      <SafeAreaProvider initialMetrics={initialWindowMetrics}>
        <DimensionContext value={dimension}>
          <StatusBar barStyle="light-content" />
          <LayerHost>
            <RootNavigator />
            <Overlays />
          </LayerHost>
          <RootToast />
        </DimensionContext>
      </SafeAreaProvider>
    </Provider>
  );
};
