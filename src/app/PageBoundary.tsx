import { reloadAppAsync } from 'expo';
import { Component, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { reportError } from '@/platform/errorReports';
import { Button } from '@/ui/Button';
import { Message } from '@/ui/Message';
import { wp } from '@/ui/sizes';

/** Keeps a page that fails, or can't be loaded, from taking the app down with it. */
export class PageBoundary extends Component<{ children: ReactNode }, { failed: boolean }> {
  override state = { failed: false };

  static getDerivedStateFromError = () => ({ failed: true });

  override componentDidCatch(error: unknown) {
    reportError(error);
  }

  override render() {
    if (!this.state.failed) return this.props.children;
    return (
      <View style={styles.notice}>
        <Message
          title="Halaman ini tidak dapat dibuka"
          text="Silakan periksa koneksi Anda, lalu muat ulang aplikasi."
        >
          <Button label="Muat Ulang" onPress={() => void reloadAppAsync()} />
        </Message>
      </View>
    );
  }
}

const styles = StyleSheet.create({ notice: { flex: 1, justifyContent: 'center', padding: wp(20) } });
