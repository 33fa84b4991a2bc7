import { openCameraScreen, openGalleryScreen } from '@/services/photos';
import { useAppSelector } from '@/store';
import { handleCloseImagePicker } from '@/store/overlays';
import { Button } from '@/ui/buttons/Button';
import { Label } from '@/ui/Label';
import { Dialog } from '@/ui/sheets/Dialog';
import { createUseStyles } from '@/ui/styles';
import { VariantButton } from '@/ui/buttons/VariantButton';

/** Asks for the source of a photo: camera or gallery. */
export const ImageSourceModal = () => {
  const styles = useStyles();
  const { visible, ...request } = useAppSelector(({ generalReducer }) => generalReducer.imageSourceModal);
  const takePhoto = async () => {
    // The file name that the camera makes up would mean nothing to the user.
    const callback: typeof request.callback = (photo) => request.callback({ ...photo, name: 'file.jpg' });
    await openCameraScreen({ ...request, callback });
    handleCloseImagePicker();
  };
  const pickPhoto = () => {
    void openGalleryScreen(request);
    handleCloseImagePicker();
  };
  const question = 'Dari mana Anda akan Menggambil gambar ?';
  return (
    <Dialog visible={visible} name={question} onClose={handleCloseImagePicker}>
      <Label bold center color="dark1" style={styles.question}>
        {question}
      </Label>
      <Button label="Camera" testID="btn_Camera" rootStyle={styles.button} onPress={() => void takePhoto()} />
      <VariantButton
        noGradient
        label="Gallery"
        testID="btn_Gallery"
        rootStyle={styles.button}
        onPress={pickPhoto}
      />
    </Dialog>
  );
};

const useStyles = createUseStyles(({ wp }) => ({
  question: { marginBottom: wp(12) },
  button: { width: '75%', height: wp(40), marginTop: wp(10) },
}));
