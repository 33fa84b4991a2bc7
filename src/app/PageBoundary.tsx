import { reloadAppAsync } from 'expo';
import { Component, type ReactNode } from 'react';
import { View } from 'react-native';
import { reportError } from '@/platform/vendors/errorReports';
import { checkOnline } from '@/services/request/submit';
import { Button } from '@/ui/buttons/Button';
import { Message } from '@/ui/Message';
import { createUseStyles } from '@/ui/styles';

/** Keeps a page that fails, or can't be loaded, from taking the app down with it. */
export class PageBoundary extends Component<{ children: ReactNode }, { failed: boolean }> {
  override state = { failed: false };

  static getDerivedStateFromError = () => ({ failed: true });

  override componentDidCatch(error: unknown) {
    void reportError(error);
  }

  override render() {
    return this.state.failed ? <Failure /> : this.props.children;
  }
}

/** Reloads only when online: offline a browser would lose the app, and a live client the session. */
const reload = async () => {
  if (await checkOnline(reload)) void reloadAppAsync();
};

/** Has no picture, because pictures are loaded lazily too, and could fail as well. */
const Failure = () => (
  <View style={useStyles().page}>
    <Message title="Halaman ini tidak dapat dibuka" text="Periksa koneksi Anda, lalu muat ulang aplikasi.">
      <Button label="Muat Ulang" onPress={() => void reload()} />
    </Message>
  </View>
);

const useStyles = createUseStyles(({ wp }) => ({
  page: { flex: 1, justifyContent: 'center', padding: wp(20) },
}));
