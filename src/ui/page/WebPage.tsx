import { useState, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { WebFrame, type WebFrameProps } from '@/platform/views/WebFrame';
import { isSafePage } from '@/platform/linking/webPages';
import { openOtherApp } from '@/services/outside';
import { BaseLoader } from '../states/BaseLoader';
import { LoadFailed } from '../states/LoadFailed';
import { theme } from '../theme';

interface WebPageProps extends Pick<
  WebFrameProps,
  'publicHeaders' | 'onNavigate' | 'reportingOrigin' | 'hasVideo'
> {
  address: string;
  title: string;
  /** Shown in place of the spinner. */
  skeleton?: ReactNode;
  /** For a site of several pages: each shows the spinner, and the site's own error pages are left alone. */
  isFlow?: boolean;
}

/** A web view that fills its parent, with loading and error states. */
export const WebPage = ({ address, title, skeleton, isFlow, ...frame }: WebPageProps) => {
  const [state, setState] = useState<'loading' | 'ready' | 'failed'>(
    isSafePage(address) ? 'loading' : 'failed',
  );
  if (state === 'failed')
    return <LoadFailed onRetry={isSafePage(address) ? () => setState('loading') : undefined} />;
  return (
    <View style={styles.page}>
      <WebFrame
        {...frame}
        address={address}
        title={title}
        onAppsLink={openOtherApp}
        onLoad={() => setState((now) => (now === 'failed' ? now : 'ready'))}
        onFailure={() => setState('failed')}
        {...(isFlow && { onLoadStart: () => setState('loading'), renderFailure })}
      />
      {state === 'loading' && <View style={StyleSheet.absoluteFill}>{skeleton ?? <BaseLoader />}</View>}
    </View>
  );
};

const renderFailure = (retry: () => void) => <LoadFailed onRetry={retry} />;

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: theme.white } });
