import { useEffect, useState } from 'react';
import { Animated, Easing, StyleSheet, View } from 'react-native';
import { hasNativeDriver } from '@/platform/display/motion';
import { reportError } from '@/platform/vendors/errorReports';
import { loadUpdates } from '@/services/updates';
import { Button } from '@/ui/buttons/Button';
import { VariantButton } from '@/ui/buttons/VariantButton';
import type { IllustrationName } from '@/ui/illustrations';
import { Message } from '@/ui/Message';
import { Sheet } from '@/ui/sheets/Sheet';
import { theme } from '@/ui/theme';
import { type Stage, useUpdate } from './useUpdate';

const STAGES: Record<Stage, { picture: IllustrationName; title: string; text: string }> = {
  intro: {
    picture: 'updateReady',
    title: 'Update aplikasi QIVA Anda',
    text: 'Silakan perbarui aplikasi Anda untuk menikmati fitur terbaru dan pengalaman trading yang lebih baik.',
  },
  updating: {
    picture: 'updating',
    title: 'Update aplikasi sedang diproses',
    text: 'Mohon menunggu sebentar dan harap tidak menutup aplikasi agar proses update berhasil.',
  },
  installed: {
    picture: 'success',
    title: 'Update aplikasi berhasil',
    text: 'Silakan restart aplikasi Anda untuk menikmati fitur terbaru dan pengalaman trading yang lebih baik.',
  },
  error: {
    picture: 'failure',
    title: 'Update aplikasi gagal',
    text: 'Terjadi kesalahan saat proses pembaruan. Mohon periksa koneksi internet Anda dan coba lagi.',
  },
};

const restart = () =>
  void loadUpdates()
    .then(({ restartApp }) => restartApp())
    .catch(reportError);

interface Props {
  onClose: () => void;
  /** Called when the update has been withdrawn since the sheet was opened. */
  onUpToDate: () => void;
}

export const CodepushBottomSheet = ({ onClose, onUpToDate }: Props) => {
  const { stage, isBusy, fraction, start, retry } = useUpdate(onUpToDate);
  const { picture, title, text } = STAGES[stage];
  const isLocked = stage === 'updating' || stage === 'installed';
  return (
    <Sheet visible name={title} lockBackdrop={isLocked} onClose={() => isLocked || onClose()}>
      <Message picture={{ name: picture, height: 140 }} title={title} text={text}>
        {stage === 'intro' && (
          <Button label="Update Sekarang" isSubmitting={isBusy} onPress={() => void start()} />
        )}
        {stage === 'updating' && <ProgressBar fraction={fraction} />}
        {stage === 'installed' && <Button label="Restart Sekarang" onPress={restart} />}
        {stage === 'error' && <Button label="Coba Lagi" onPress={retry} />}
        {stage === 'error' && <VariantButton noGradient label="Batal" onPress={onClose} />}
      </Message>
    </Sheet>
  );
};

const ProgressBar = ({ fraction }: { fraction: number }) => {
  const [width, setWidth] = useState(0);
  const [progress] = useState(() => new Animated.Value(0));
  useEffect(() => {
    const motion = Animated.timing(progress, {
      toValue: fraction,
      duration: 100,
      easing: Easing.linear,
      useNativeDriver: hasNativeDriver,
    });
    motion.start();
    return () => motion.stop();
  }, [progress, fraction]);
  const translateX = progress.interpolate({ inputRange: [0, 1], outputRange: [-width, 0] });
  return (
    <View
      accessible
      role="progressbar"
      aria-label="Update aplikasi"
      aria-valuemin={0}
      aria-valuemax={100}
      aria-valuenow={Math.round(fraction * 100)}
      style={styles.track}
      onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
    >
      <Animated.View style={[styles.fill, { width, transform: [{ translateX }] }]} />
    </View>
  );
};

const styles = StyleSheet.create({
  track: {
    height: 8,
    marginVertical: 18,
    borderRadius: 4,
    overflow: 'hidden',
    backgroundColor: theme.inactive,
  },
  fill: { height: 8, borderRadius: 4, backgroundColor: theme.mainColor },
});
