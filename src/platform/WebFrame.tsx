import { StyleSheet } from 'react-native';
import { WebView } from 'react-native-webview';
import { localOrigin } from './host';

export interface WebFrameProps {
  address: string;
  /** What a screen reader calls it. */
  title: string;
  onLoad: () => void;
  onFailure: () => void;
}

/** A page of the web within the app. */
export const WebFrame = ({ address, title, onLoad, onFailure }: WebFrameProps) => (
  <WebView
    accessibilityLabel={title}
    source={{ uri: address }}
    originWhitelist={['https://*', localOrigin]}
    onLoad={onLoad}
    onError={onFailure}
    onHttpError={onFailure}
    showsVerticalScrollIndicator={false}
    style={styles.frame}
  />
);

const styles = StyleSheet.create({ frame: { flex: 1, backgroundColor: 'transparent' } });
