import { VariantButton } from '@/ui/buttons/VariantButton';
import { Label } from '@/ui/Label';
import { Sheet } from '@/ui/sheets/Sheet';
import { Intro } from '../parts/Intro';

interface EmailSheetProps {
  visible: boolean;
  /** Masked. */
  address?: string;
  onClose: () => void;
  onConfirm: () => void;
}

const TITLE = 'Verifikasi Via Email';

/** Asks the user to confirm the address before the code is sent there. */
export const EmailSheet = ({ visible, address, onClose, onConfirm }: EmailSheetProps) => (
  <Sheet visible={visible} name={TITLE} onClose={onClose}>
    <Intro picture="mailToSend" title={TITLE}>
      OTP akan dikirimkan ke email yang terdaftar di QIVA: <Label bold>{address}</Label>
    </Intro>
    <VariantButton
      noGradient
      label="Lanjut"
      onPress={() => {
        onClose();
        onConfirm();
      }}
    />
  </Sheet>
);
