import { useEffect, useState, type ReactNode } from 'react';
import { StatusBar } from 'react-native';
import { initialWindowMetrics, SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import { Overlays } from '@/app/Overlays';
import { RootToast } from '@/overlays/RootToast';
import { onFrameChange } from '@/platform/display/frame';
import { store } from '@/store';
import { closeRootSheets, removeToastController } from '@/store/overlays';
import { LayerHost } from '@/ui/sheets/Layer';
import { currentSizes, SizesContext } from '@/ui/sizes';
import { OverlayBoundary } from './OverlayBoundary';

/** What every page relies on: the state, the sizes of the frame, and what can be shown over it. */
export const AppProviders = ({ children }: { children: ReactNode }) => {
  // Measured again on mount: the frame may have changed during start-up.
  const [sizes, setSizes] = useState(currentSizes);
  useEffect(() => onFrameChange(() => setSizes(currentSizes())), []);
  return (
    <Provider store={store}>
      <SafeAreaProvider initialMetrics={initialWindowMetrics}>
        <SizesContext value={sizes}>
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
        </SizesContext>
      </SafeAreaProvider>
    </Provider>
  );
};
