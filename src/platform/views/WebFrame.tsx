import { StyleSheet } from 'react-native';
import { WebView, type WebViewMessageEvent } from 'react-native-webview';
import { isBrokerUrl, isSafePage, originOf } from '../webPages';

export interface WebFrameProps {
  address: string;
  /** What a screen reader calls it. */
  title: string;
  onLoad: () => void;
  onFailure: () => void;
  /** Sent with the request, to the broker's own hosts alone. A browser can't send any with a frame. */
  headers?: Record<string, string>;
  /** Receives the page's messages. Those from another origin are ignored. */
  onMessage?: (text: string) => void;
  /** Incognito: no cookies are kept and no cache is used. */
  isPrivate?: boolean;
  isFixed?: boolean;
}

/** A page of the web within the app. */
export const WebFrame = ({
  address,
  title,
  headers,
  onMessage,
  isPrivate,
  isFixed,
  onLoad,
  onFailure,
}: WebFrameProps) => {
  const handleMessage = ({ nativeEvent }: WebViewMessageEvent) => {
    if (originOf(nativeEvent.url) === originOf(address)) onMessage?.(nativeEvent.data);
  };
  return (
    isSafePage(address) && (
      <WebView
        accessibilityLabel={title}
        source={{ uri: address, headers: isBrokerUrl(address) ? headers : undefined }}
        // What a list of origins leaves out would be opened by another app.
        originWhitelist={['*']}
        // Android's event has no `isTopFrame`, so every navigation there counts as the page's own.
        onShouldStartLoadWithRequest={({ url, isTopFrame = true }) => !isTopFrame || isSafePage(url)}
        onLoad={onLoad}
        onError={onFailure}
        onHttpError={onFailure}
        onMessage={onMessage && handleMessage}
        incognito={isPrivate}
        cacheEnabled={!isPrivate}
        cacheMode={isPrivate ? 'LOAD_NO_CACHE' : 'LOAD_DEFAULT'}
        scrollEnabled={!isFixed}
        showsVerticalScrollIndicator={false}
        style={styles.frame}
      />
    )
  );
};

// Android draws a wholly opaque web view over what should cover it.
const styles = StyleSheet.create({ frame: { flex: 1, backgroundColor: 'transparent', opacity: 0.99 } });
