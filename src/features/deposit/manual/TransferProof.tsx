import { Image, View } from 'react-native';
import type { UploadFile } from '@/model/api';
import type { DepositRequestDetail } from '@/model/deposit';
import { store } from '@/store';
import { setZoomimageModal } from '@/store/general';
import { handleOpenImagePicker } from '@/store/overlays';
import { SubmitButton } from '@/ui/buttons/SubmitButton';
import { TextButton } from '@/ui/buttons/TextButton';
import { VariantButton } from '@/ui/buttons/VariantButton';
import { useControlProps } from '@/ui/form/sending';
import { Label } from '@/ui/Label';
import { Pressable } from '@/ui/Pressable';
import { createUseStyles } from '@/ui/styles';
import { theme } from '@/ui/theme';

const STATUS = { accepted: '2', refused: '4', credited: '5', returned: '8' };

interface TransferProofProps {
  deposit: DepositRequestDetail;
  /** Picked, and not uploaded yet. */
  photo?: UploadFile;
  onPick: (photo: UploadFile) => void;
}

/** The photo of the transfer receipt, for as long as the request takes one. */
export const TransferProof = ({ deposit, photo, onPick }: TransferProofProps) => {
  const styles = useStyles();
  const controlProps = useControlProps();
  const status = String(deposit.status_id);
  const proof = photo?.uri ?? deposit.file_url;
  const isClosed =
    status === STATUS.accepted || status === STATUS.refused || (status === STATUS.credited && !proof);
  if (!deposit.is_allow_upload || isClosed) return null;

  const pick = () =>
    handleOpenImagePicker({
      screenType: '',
      callback: ({ uri, type, name }) =>
        onPick({ uri, type: type || 'image/jpeg', name: name || 'file.jpg' }),
    });
  const zoom = (img: string) => store.dispatch(setZoomimageModal({ visible: true, img, grayMode: false }));
  return (
    <View {...controlProps} style={styles.section}>
      <View style={styles.texts}>
        <Label bold color="dark1">
          Bukti Transfer
        </Label>
        <Label size={11} color="textGrey">
          Upload bukti transfer agar kami dapat segera memproses deposit Anda.
        </Label>
      </View>
      {proof ? (
        <View style={styles.proof}>
          <Pressable
            role="button"
            aria-label="Lihat bukti transfer"
            testID="btn_Upload"
            onPress={() => zoom(proof)}
          >
            <Image source={{ uri: proof }} style={styles.thumbnail} />
          </Pressable>
          {status !== STATUS.credited && <TextButton label="Upload Ulang" onPress={pick} />}
        </View>
      ) : status === STATUS.returned ? (
        <SubmitButton label="Upload" isReady={false} rootStyle={styles.button} />
      ) : (
        <VariantButton noGradient label="Upload" rootStyle={styles.button} onPress={pick} />
      )}
    </View>
  );
};

const useStyles = createUseStyles(({ wp }) => ({
  section: { flexDirection: 'row', alignItems: 'center', gap: wp(12), marginTop: wp(14) },
  texts: { flex: 1 },
  proof: { alignItems: 'center', gap: wp(8) },
  thumbnail: { width: wp(90), height: wp(90), borderRadius: wp(8), backgroundColor: theme.boxGrey },
  button: { width: wp(90), height: wp(32) },
}));
