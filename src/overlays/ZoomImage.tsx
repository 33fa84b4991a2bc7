import { StyleSheet, View } from 'react-native';
import { useAppDispatch, useAppSelector } from '@/store';
import { setZoomimageModal } from '@/store/general';
import { IconButton } from '@/ui/buttons/IconButton';
import { Layer } from '@/ui/sheets/Layer';
import { useSizes } from '@/ui/sizes';
import { createUseStyles } from '@/ui/styles';
import { theme } from '@/ui/theme';
import { useBackPress } from '@/ui/page/useBackPress';
import { ZoomableImageView } from '@/ui/images/ZoomableImageView';

/** One picture over the whole screen. */
export const ZoomImage = () => {
  const styles = useStyles();
  const { wp } = useSizes();
  const dispatch = useAppDispatch();
  const { visible, img, grayMode, height } = useAppSelector(
    ({ generalReducer }) => generalReducer.zoomImageModal,
  );
  const close = () => dispatch(setZoomimageModal({ visible: false, img: '', height: 0, grayMode: false }));
  useBackPress(visible, close);
  return (
    visible && (
      <Layer>
        <View role="dialog" aria-label="Gambar" tabIndex={-1} style={[StyleSheet.absoluteFill, styles.dark]}>
          <ZoomableImageView
            key={img}
            imgUri={img}
            height={height || wp(350)}
            grayMode={grayMode}
            onPress={close}
          />
          <IconButton icon="x" name="Tutup" color={theme.white} onPress={close} style={styles.close} />
        </View>
      </Layer>
    )
  );
};

const useStyles = createUseStyles(({ wp }) => ({
  dark: { backgroundColor: 'rgba(0, 0, 0, 0.8)' },
  close: { position: 'absolute', top: wp(40), right: wp(20) },
}));
