import { type ReactElement, type Ref, useImperativeHandle, useRef, useState } from 'react';
import { AccessibilityInfo, Platform, StyleSheet } from 'react-native';
import { WebView, type WebViewMessageEvent } from 'react-native-webview';
import { whenInForeground } from '../foreground';
import { isAppsLink } from '../linking/openUrl';
import { isBrokerUrl, isSafePage, originOf } from '../linking/webPages';

export interface WebFrameHandle {
  /** The page gets the text as a `message` event. It is lost while no page is loaded. */
  post: (text: string) => void;
}

export interface WebFrameProps {
  ref?: Ref<WebFrameHandle>;
  address: string;
  /** What a screen reader calls it. */
  title: string;
  /** After each load. In a browser also after ten seconds without one, unless the view is confined. */
  onLoad: () => void;
  /** A browser doesn't report it. */
  onLoadStart?: () => void;
  onFailure: () => void;
  /**
   * For a site that leads through several pages: shown in place of a page that can't be reached, which
   * `retry` loads again. The site's own error pages stay visible. Phones only.
   */
  renderFailure?: (retry: () => void) => ReactElement;
  /** Sent with the request, to the broker's own hosts alone. A browser can't send any with a frame. */
  headers?: Record<string, string>;
  /** Headers without secrets, for any host. Android sends them with every page, iOS with the first. */
  publicHeaders?: Record<string, string>;
  /** Receives the page's messages. Those from another origin are ignored. */
  onMessage?: (text: string) => void;
  /** Called with the address at the start and the end of each load. In a browser see `reportingOrigin`. */
  onNavigate?: (address: string) => void;
  /** Called when a tap leads to another app, by a link such as `tel:` or an e-wallet's own. Phones only. */
  onAppsLink?: (link: string) => void;
  /** In a browser, pages of this origin may tell `onNavigate` their address by a message. */
  reportingOrigin?: string;
  /** Run before the page's content, and after its load. A browser can't put any into a frame. */
  scripts?: { before?: string; after?: string };
  /** The view stays on this page: links and redirects to others aren't followed. Phones only. */
  isConfined?: boolean;
  /** Incognito: no cookies are kept and no cache is used. */
  isPrivate?: boolean;
  isFixed?: boolean;
  /** Its videos may start by themselves and fill the screen. */
  hasVideo?: boolean;
}

const withoutQuery = (address: string) => address.split(/[?#]/)[0]!.replace(/\/$/, '');

/** A web view; an iframe in a browser. */
export const WebFrame = ({
  ref,
  address,
  title,
  headers,
  publicHeaders,
  onMessage,
  onNavigate,
  onAppsLink,
  scripts,
  isConfined,
  isPrivate,
  isFixed,
  hasVideo,
  onLoad,
  onLoadStart,
  onFailure,
  renderFailure,
}: WebFrameProps) => {
  const view = useRef<WebView>(null);
  // The view can get to another site: Android shows a page if the app is too busy to forbid it within 250 ms.
  const isElsewhere = useRef(false);
  const follow = (url: string) => {
    isElsewhere.current = originOf(url) !== originOf(address);
    if (isElsewhere.current && isConfined) view.current?.goBack();
    onNavigate?.(url);
  };
  useImperativeHandle(
    ref,
    () => ({ post: (text) => !isElsewhere.current && view.current?.postMessage(text) }),
    [],
  );

  // One tap opens one app at most. The tap that led here counts: an e-wallet's page may open its app at once.
  const isTapped = useRef(true);
  const leave = async (link: string) => {
    // A screen reader follows links without a touch.
    const isAllowed = isTapped.current || (await AccessibilityInfo.isScreenReaderEnabled());
    isTapped.current = false;
    if (isAllowed && !isConfined) onAppsLink?.(link);
  };

  const mayOpen = (url: string) =>
    isConfined
      ? withoutQuery(url) === withoutQuery(address) || url.startsWith(`blob:${originOf(address)}/`)
      : isSafePage(url);
  // Android sends headers only with loads that the app starts, so the app repeats those that the page starts.
  const [followed, setFollowed] = useState<{ from: string; to: string }>();
  const uri = followed?.from === address ? followed.to : address;
  const shouldLoad = (url: string) => {
    if (!mayOpen(url)) return false;
    if (!publicHeaders || Platform.OS !== 'android' || url === uri) return true;
    setFollowed({ from: address, to: url });
    return false;
  };
  const secretHeaders = isBrokerUrl(uri) ? headers : undefined;
  // When memory runs short, the system ends the pages of apps in the background and leaves the view empty.
  // The page is loaded anew only in the foreground, or it would be ended again.
  const [restarts, setRestarts] = useState(0);
  const restart = () => whenInForeground(() => setRestarts((count) => count + 1));
  const handleMessage = ({ nativeEvent }: WebViewMessageEvent) => {
    if (originOf(nativeEvent.url) === originOf(address)) onMessage?.(nativeEvent.data);
  };
  return (
    isSafePage(address) && (
      <WebView
        key={restarts}
        ref={view}
        accessibilityLabel={title}
        source={{ uri, headers: publicHeaders ? { ...publicHeaders, ...secretHeaders } : secretHeaders }}
        // Origins outside the whitelist would be opened in another app.
        originWhitelist={['*']}
        // Android's event has no `isTopFrame`, so every navigation there counts as the page's own.
        onShouldStartLoadWithRequest={({ url, isTopFrame = true }) => {
          if (!isAppsLink(url)) return !isTopFrame || shouldLoad(url);
          void leave(url);
          return false;
        }}
        onTouchStart={() => (isTapped.current = true)}
        injectedJavaScriptBeforeContentLoaded={scripts?.before}
        injectedJavaScript={scripts?.after}
        onNavigationStateChange={({ url }) => follow(url)}
        onLoadStart={onLoadStart}
        onLoadEnd={onLoad}
        onError={renderFailure ? undefined : onFailure}
        onHttpError={renderFailure ? undefined : onFailure}
        renderError={renderFailure && (() => renderFailure(() => view.current?.reload()))}
        onContentProcessDidTerminate={restart}
        onRenderProcessGone={restart}
        onMessage={onMessage && handleMessage}
        incognito={isPrivate}
        cacheEnabled={!isPrivate}
        cacheMode={isPrivate ? 'LOAD_NO_CACHE' : 'LOAD_DEFAULT'}
        allowsFullscreenVideo={hasVideo}
        mediaPlaybackRequiresUserAction={!hasVideo}
        // Android enlarges a page's text by the phone's text size. Without scrolling, some would be cut off.
        textZoom={isFixed ? 100 : undefined}
        scrollEnabled={!isFixed}
        bounces={!isFixed}
        overScrollMode={isFixed ? 'never' : 'always'}
        showsVerticalScrollIndicator={false}
        style={styles.frame}
      />
    )
  );
};

// Android draws a wholly opaque web view over what should cover it.
const styles = StyleSheet.create({ frame: { flex: 1, backgroundColor: 'transparent', opacity: 0.99 } });
