import { StyleSheet, View } from 'react-native';
import { Label } from '@/ui/Label';
import { Pressable } from '@/ui/Pressable';
import { BottomSheet } from '@/ui/sheets/BottomSheet';
import { createUseStyles } from '@/ui/styles';
import { theme } from '@/ui/theme';
import { useBackPress } from '@/ui/page/useBackPress';

interface AlertModalProps {
  visible: boolean;
  onCancel: () => void;
  onConfirm: () => void;
}

const TITLE = 'Apakah Anda yakin untuk\nmeninggalkan halaman ini?';

/** Asks before the user leaves an unfinished change to an order. */
export const AlertModal = ({ visible, onCancel, onConfirm }: AlertModalProps) => {
  const styles = useStyles();
  useBackPress(visible, onCancel);
  return (
    <BottomSheet visible={visible} disabledBackDrop>
      <View style={[StyleSheet.absoluteFill, styles.place]}>
        <View role="alertdialog" aria-label={TITLE} style={styles.box}>
          <View style={styles.texts}>
            <Label role="heading" medium center size={17} line={24} color="white" style={styles.title}>
              {TITLE}
            </Label>
            <Label center size={13} color="white" style={styles.text}>
              {'Semua perubahan yang telah dilakukan\nakan hilang jika Anda meninggalkan\nhalaman ini.'}
            </Label>
          </View>
          <View style={styles.buttons}>
            <Pressable role="button" onPress={onCancel} style={styles.button}>
              <Label medium size={15} color="txtAlertBlue">
                Batal
              </Label>
            </Pressable>
            <Pressable role="button" onPress={onConfirm} style={[styles.button, styles.second]}>
              <Label medium size={15} color="txtAlertRed">
                Konfirmasi
              </Label>
            </Pressable>
          </View>
        </View>
      </View>
    </BottomSheet>
  );
};

const useStyles = createUseStyles(({ nz, wp }) => ({
  place: { alignItems: 'center', justifyContent: 'center' },
  box: { width: wp(310), borderRadius: wp(14), backgroundColor: theme.bgAlertModal },
  texts: { gap: wp(8), paddingVertical: wp(20), paddingHorizontal: wp(8) },
  // The lines are broken by hand, so they must not outgrow the box on a tall phone.
  title: { fontSize: Math.min(nz(17), wp(17)) },
  text: { fontSize: Math.min(nz(13), wp(13)) },
  buttons: { flexDirection: 'row', borderTopWidth: 1, borderTopColor: theme.borderColorAlert },
  button: { flex: 1, alignItems: 'center', justifyContent: 'center', height: nz(50) },
  second: { borderLeftWidth: 1, borderLeftColor: theme.borderColorAlert },
}));
