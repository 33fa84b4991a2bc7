import { type ReactNode, type Ref, Suspense } from 'react';
import { ActivityIndicator, Animated, StyleSheet, View } from 'react-native';
import { escapeProps } from '@/platform/input/backButton';
import { dropsSecondTap, pageProps } from '@/platform/input/doubleTap';
import { Frozen } from '@/platform/views/Frozen';
import { enterPage } from '@/platform/display/pageEntrance';
import { useEntrance } from '@/ui/motion';
import { TapGuard } from '@/ui/TapGuard';
import { theme } from '@/ui/theme';
import { PageBoundary } from './PageBoundary';

/** Wraps every page and tab with a loading fallback and an error boundary. */
export const PageFrame = ({ ref, children }: { ref?: Ref<View>; children: ReactNode }) => (
  <View ref={ref} {...escapeProps} {...pageProps} style={styles.page}>
    <PageBoundary>
      <Frozen>
        <Suspense fallback={<PageLoading />}>{children}</Suspense>
      </Frozen>
    </PageBoundary>
  </View>
);

/** Pages of the stack come in from the right. */
export const EnteringPage = ({ children }: { children: ReactNode }) => (
  <PageFrame ref={enterPage}>
    {children}
    {!dropsSecondTap && <TapGuard />}
  </PageFrame>
);

/** Fades in slowly, so that it doesn't flash up before a page that loads quickly. */
export const PageLoading = () => (
  <Animated.View style={[styles.page, styles.loading, { opacity: useEntrance(600) }]}>
    <ActivityIndicator aria-label="Memuat" size="large" color={theme.mainColor} />
  </Animated.View>
);

const styles = StyleSheet.create({
  page: { flex: 1 },
  loading: { justifyContent: 'center' },
});
