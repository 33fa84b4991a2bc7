import { useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { codepushVersion } from '@/config/constants';
import { appBuild, appVersion } from '@/platform/device';
import { CONNECTION_TEXT } from '@/pure/replies';
import { useOnFocus } from '@/services/hooks';
import { loadUpdates } from '@/services/updates';
import { showToast } from '@/store/overlays';
import { TextButton } from '@/ui/buttons/TextButton';
import { Label } from '@/ui/Label';
import { theme } from '@/ui/theme';
import { CodepushBottomSheet } from './CodepushBottomSheet';

const checkForUpdate = async () => (await loadUpdates()).checkForUpdate();
const tellUpToDate = () => showToast('Anda sudah menggunakan aplikasi versi terbaru');

/** The version line and, while an update is available, the link that installs it. */
export const AppVersion = () => {
  const [hasUpdate, setHasUpdate] = useState(false);
  const [isChecking, setChecking] = useState(false);
  const [isSheetOpen, setSheetOpen] = useState(false);
  useOnFocus(() => void checkForUpdate().then(setHasUpdate, () => {}));

  const check = async () => {
    setChecking(true);
    const isAvailable = await checkForUpdate().catch(() => undefined);
    setChecking(false);
    if (isAvailable) setSheetOpen(true);
    else if (isAvailable === false) tellUpToDate();
    else showToast(CONNECTION_TEXT, 'error');
  };
  const endUpToDate = () => {
    setSheetOpen(false);
    tellUpToDate();
  };
  return (
    <View style={styles.version}>
      <Label
        size={10}
        color="textGrey"
      >{`App Version ${appVersion}.${appBuild} CPB: ${codepushVersion}`}</Label>
      {hasUpdate && isChecking && (
        <ActivityIndicator aria-label="Memuat" size="small" color={theme.mainColor} />
      )}
      {hasUpdate && !isChecking && <TextButton label="Check for Updates" onPress={() => void check()} />}
      {isSheetOpen && <CodepushBottomSheet onClose={() => setSheetOpen(false)} onUpToDate={endUpToDate} />}
    </View>
  );
};

const styles = StyleSheet.create({ version: { alignItems: 'center', gap: 8 } });
