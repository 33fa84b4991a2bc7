import { useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { codepushVersion } from '@/config/constants';
import { appBuild, appVersion } from '@/platform/device';
import { useOnFocus } from '@/services/hooks';
import { checkForUpdate, handleRollback } from '@/services/updates';
import { showToast } from '@/store/overlays';
import { TextButton } from '@/ui/buttons/TextButton';
import { Label } from '@/ui/Label';
import { theme } from '@/ui/theme';

/** The version line and, while a newer script is known of, the link that installs it. */
export const AppVersion = () => {
  const [hasUpdate, setHasUpdate] = useState(false);
  const [isChecking, setChecking] = useState(false);
  useOnFocus(() => void checkForUpdate().then(setHasUpdate, () => {}));

  const check = async () => {
    setChecking(true);
    const isAvailable = await checkForUpdate().catch(() => undefined);
    setChecking(false);
    if (isAvailable) void handleRollback();
    else if (isAvailable === false) showToast('Anda sudah menggunakan aplikasi versi terbaru');
  };
  return (
    <View style={styles.version}>
      <Label
        size={10}
        color="textGrey"
      >{`App Version ${appVersion}.${appBuild} CPB: ${codepushVersion}`}</Label>
      {hasUpdate && isChecking && <ActivityIndicator size="small" color={theme.mainColor} />}
      {hasUpdate && !isChecking && <TextButton label="Check for Updates" onPress={() => void check()} />}
    </View>
  );
};

const styles = StyleSheet.create({ version: { alignItems: 'center', gap: 8 } });
