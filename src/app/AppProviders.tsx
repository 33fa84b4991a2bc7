import { useEffect, useState, type ReactNode } from 'react';
import { StatusBar } from 'react-native';
import { initialWindowMetrics, SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import { Overlays } from '@/app/Overlays';
import { RootToast } from '@/overlays/RootToast';
import { onFrameChange } from '@/platform/display/frame';
import { makeid } from '@/pure/ids';
import { store } from '@/store';
import { closeRootSheets, removeToastController } from '@/store/overlays';
import { LayerHost } from '@/ui/sheets/Layer';
import { changeDimensionSize } from '@/ui/sizes';
import { DimensionContext } from '@/ui/styles';
import { OverlayBoundary } from './OverlayBoundary';

/** What every page relies on: the state, the sizes of the frame, and what can be shown over it. */
export const AppProviders = ({ children }: { children: ReactNode }) => {
  const [dimension, setDimension] = useState(measure);
  useEffect(() => onFrameChange(() => setDimension(measure())), []);
  return (
    <Provider store={store}>
      <SafeAreaProvider initialMetrics={initialWindowMetrics}>
        <DimensionContext value={dimension}>
          <StatusBar barStyle="light-content" />
          <LayerHost>
            {children}
            <OverlayBoundary close={closeRootSheets}>
              <Overlays />
            </OverlayBoundary>
          </LayerHost>
          <OverlayBoundary close={removeToastController}>
            <RootToast />
          </OverlayBoundary>
        </DimensionContext>
      </SafeAreaProvider>
    </Provider>
  );
};

/** Also on mount: the frame may have changed during start-up. Each new result rebuilds the styles. */
const measure = () => {
  changeDimensionSize();
  return makeid(12);
};
