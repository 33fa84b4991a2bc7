import { Label } from '@/ui/Label';
import { Sheet } from '@/ui/sheets/Sheet';
import { Intro } from '../parts/Intro';
import { OtherButton } from '../parts/MainButton';

interface EmailSheetProps {
  visible: boolean;
  /** Masked. */
  address?: string;
  onClose: () => void;
  onConfirm: () => void;
}

const TITLE = 'Verifikasi Via Email';

/** Says to which address the code goes, before it does. */
export const EmailSheet = ({ visible, address, onClose, onConfirm }: EmailSheetProps) => (
  <Sheet visible={visible} name={TITLE} onClose={onClose}>
    <Intro picture="mailToSend" title={TITLE}>
      OTP akan dikirimkan ke email yang terdaftar di QIVA: <Label bold>{address}</Label>
    </Intro>
    <OtherButton
      label="Lanjut"
      onPress={() => {
        onClose();
        onConfirm();
      }}
    />
  </Sheet>
);
