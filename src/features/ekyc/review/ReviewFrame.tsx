import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { coveredProps } from '@/platform/input/focus';
import { BaseLoader } from '@/ui/states/BaseLoader';
import { LoadFailed } from '@/ui/states/LoadFailed';
import { createUseStyles } from '@/ui/styles';
import { theme } from '@/ui/theme';

interface ReviewFrameProps {
  state: string;
  reload: () => void;
  children: ReactNode;
}

/**
 * Covers a review until it has reloaded after an edit, so that nobody confirms outdated data. The page stays
 * mounted, with its open cards and its scroll position.
 */
export const ReviewFrame = ({ state, reload, children }: ReviewFrameProps) => {
  const styles = useStyles();
  const isCurrent = state === 'ready';
  return (
    <View style={styles.frame}>
      <View {...coveredProps(!isCurrent)} style={styles.frame}>
        {children}
      </View>
      {!isCurrent && (
        <View style={styles.cover}>
          {state === 'failed' ? <LoadFailed onRetry={reload} /> : <BaseLoader />}
        </View>
      )}
    </View>
  );
};

const useStyles = createUseStyles(() => ({
  frame: { flex: 1 },
  cover: { ...StyleSheet.absoluteFill, backgroundColor: theme.lightGrey1 },
}));
