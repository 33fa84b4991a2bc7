import { type ReactNode, Suspense } from 'react';
import { ActivityIndicator, Animated, StyleSheet, View } from 'react-native';
import { Frozen } from '@/platform/frozen';
import { enterPage } from '@/platform/pageEntrance';
import { useEntrance } from '@/ui/motion';
import { theme } from '@/ui/theme';
import { PageBoundary } from './PageBoundary';

/** What stands around every page: its way in, its place while it loads, and what shows when it fails. */
export const PageFrame = ({ children }: { children: ReactNode }) => (
  <View ref={enterPage} style={styles.page}>
    <PageBoundary>
      <Frozen>
        <Suspense fallback={<Loading />}>{children}</Suspense>
      </Frozen>
    </PageBoundary>
  </View>
);

/** Fades in, so that a quick page shows no flash of it. */
const Loading = () => (
  <Animated.View style={[styles.page, styles.loading, { opacity: useEntrance(600) }]}>
    <ActivityIndicator size="large" color={theme.mainColor} />
  </Animated.View>
);

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: theme.lightGrey1 },
  loading: { justifyContent: 'center' },
});
