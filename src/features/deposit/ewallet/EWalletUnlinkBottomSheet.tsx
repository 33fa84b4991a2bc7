import { Button } from '@/ui/buttons/Button';
import { ButtonRow } from '@/ui/buttons/ButtonRow';
import { VariantButton } from '@/ui/buttons/VariantButton';
import { Message } from '@/ui/Message';
import { Sheet } from '@/ui/sheets/Sheet';

interface Props {
  visible: boolean;
  closeModal: () => void;
  onPress: () => void;
  type?: 'deposit' | 'unlink';
}

/** Asks before a deposit is abandoned or an e-wallet is unlinked. */
export const EWalletUnlinkBottomSheet = ({ visible, closeModal, onPress, type = 'deposit' }: Props) => {
  const title =
    type === 'deposit' ? 'Apakah Anda yakin ingin membatalkan deposit?' : 'Anda yakin untuk hapus akun?';
  return (
    <Sheet visible={visible} onClose={closeModal} name={title}>
      <Message title={title}>
        {type === 'deposit' ? (
          <>
            <VariantButton noGradient label="Ya, Batalkan" onPress={onPress} />
            <Button label="Tidak" onPress={closeModal} />
          </>
        ) : (
          <ButtonRow>
            <VariantButton noGradient label="Batal" onPress={closeModal} />
            <Button label="Ya" onPress={onPress} />
          </ButtonRow>
        )}
      </Message>
    </Sheet>
  );
};
