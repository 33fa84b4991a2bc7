import { use, useEffect, useRef, useState } from 'react';
import { ActivityIndicator, Image, StyleSheet, View } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import type { UploadFile } from '@/model/api';
import { type CameraHandle, CameraPreview } from '@/platform/views/CameraPreview';
import { trackScreenView } from '@/services/analytics';
import { isInFront, usePage } from '@/services/hooks/front';
import { pop, useParams } from '@/services/navigation';
import { Label } from '@/ui/Label';
import { Pressable } from '@/ui/Pressable';
import { useSizes } from '@/ui/sizes';
import { createUseStyles } from '@/ui/styles';
import { TapGuard } from '@/ui/TapGuard';
import { theme } from '@/ui/theme';
import { useHeader } from '@/ui/page/useHeader';
import { CameraOutline } from './CameraOutline';

const JPEG_QUALITY = 0.3;

/** Takes one photo and hands it to the page that asked for it. */
export default function CameraScreen() {
  const styles = useStyles();
  const { wp } = useSizes();
  const page = usePage();
  const bottom = use(SafeAreaInsetsContext)?.bottom ?? 0;
  const { screenType, callback, methodType, item, screenName, mixpanelTrack, dataParameter } =
    useParams<'cameraScreen'>();
  useHeader({ translateKey: screenName || 'takePhoto' });
  const track = dataParameter?.track;
  useEffect(() => {
    if (track) trackScreenView(track);
  }, [track]);

  const camera = useRef<CameraHandle>(null);
  const isShutterLocked = useRef(false);
  const [isReady, setReady] = useState(false);
  const [preview, setPreview] = useState<UploadFile>();

  const deliver = (photo: UploadFile) =>
    callback?.(photo, item && mixpanelTrack ? { ...item, mixpanelTrack } : (item ?? {}));

  const capture = async () => {
    if (isShutterLocked.current) return;
    isShutterLocked.current = true;
    const photo = await camera.current?.takePhoto(JPEG_QUALITY).catch(() => undefined);
    if (!photo) isShutterLocked.current = false;
    // After the user has gone back, the callback would close the wrong page.
    else if (!camera.current || !isInFront(page)) return;
    else if (methodType === 'direct-process') deliver(photo);
    else setPreview(photo);
  };

  const retake = () => {
    isShutterLocked.current = false;
    setReady(false);
    setPreview(undefined);
  };

  const save = (photo: UploadFile) => {
    if (!isInFront(page)) return;
    deliver(photo);
    pop();
  };

  if (preview)
    return (
      <View style={styles.screen}>
        <Image
          accessible
          aria-label="Hasil foto"
          source={{ uri: preview.uri }}
          style={StyleSheet.absoluteFill}
        />
        <View style={[styles.choices, { paddingBottom: bottom }]}>
          <Choice label="Ulang" testID="btn_UlangFoto" onPress={retake} />
          <View style={styles.divider} />
          <Choice label="Simpan" testID="btn_SimpanFoto" onPress={() => save(preview)} />
          {/* A double tap on the shutter mustn't press these buttons, which take its place. */}
          <TapGuard />
        </View>
      </View>
    );

  return (
    <View style={styles.screen}>
      <CameraPreview
        ref={camera}
        facing={screenType === 'selfie' ? 'front' : 'back'}
        onReady={() => setReady(true)}
      />
      {isReady ? (
        <>
          {(screenType === 'selfie' || screenType === 'ktp') && <CameraOutline type={screenType} />}
          <Pressable
            role="button"
            aria-label="Ambil Foto"
            testID="btn_AmbilFoto"
            onPress={() => void capture()}
            style={({ pressed }) => [
              styles.shutter,
              { marginBottom: wp(12) + bottom },
              pressed && styles.pressed,
            ]}
          >
            <View style={styles.shutterCore} />
          </Pressable>
        </>
      ) : (
        <ActivityIndicator aria-label="Memuat" color={theme.red1} style={StyleSheet.absoluteFill} />
      )}
    </View>
  );
}

const Choice = ({ label, ...button }: { label: string; testID: string; onPress: () => void }) => (
  <Pressable role="button" {...button} style={useStyles().choice}>
    <Label bold size={14} color="white">
      {label}
    </Label>
  </Pressable>
);

const useStyles = createUseStyles(({ wp }) => ({
  screen: { flex: 1, justifyContent: 'flex-end', backgroundColor: theme.black },
  shutter: {
    alignSelf: 'center',
    width: wp(56),
    height: wp(56),
    padding: wp(3),
    borderWidth: wp(3),
    borderRadius: wp(28),
    borderColor: theme.white,
  },
  shutterCore: { flex: 1, borderRadius: wp(28), backgroundColor: theme.white },
  pressed: { opacity: 0.6 },
  choices: { flexDirection: 'row', alignItems: 'center', backgroundColor: theme.transparent },
  choice: { flex: 1, height: wp(60), alignItems: 'center', justifyContent: 'center' },
  divider: { width: 1, height: wp(28), backgroundColor: theme.white },
}));
