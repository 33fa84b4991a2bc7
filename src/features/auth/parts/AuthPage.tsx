import type { ReactNode } from 'react';
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Page } from '@/ui/page/Page';
import { useSizes } from '@/ui/sizes';
import { createUseStyles } from '@/ui/styles';

/** The dark background of the sign-in pages. Content is centred, and scrolls when needed. */
export const AuthPage = ({ children }: { children: ReactNode }) => {
  const styles = useStyles();
  const { wp } = useSizes();
  const { top } = useSafeAreaInsets();
  return (
    <Page dark>
      <View style={[styles.middle, { paddingTop: top + wp(32) }]}>{children}</View>
    </Page>
  );
};

const useStyles = createUseStyles(() => ({ middle: { flexGrow: 1, justifyContent: 'center' } }));
