import { pop } from '@/services/navigation';
import { Button } from '@/ui/buttons/Button';
import { ButtonRow } from '@/ui/buttons/ButtonRow';
import { VariantButton } from '@/ui/buttons/VariantButton';

interface SendButtonsProps {
  onSend: () => void;
  isSubmitting?: boolean;
  /** Sending waits, and looks no different. */
  disabled?: boolean;
}

export const SendButtons = ({ onSend, isSubmitting, disabled }: SendButtonsProps) => (
  <ButtonRow>
    <VariantButton noGradient label="Batalkan" disabled={isSubmitting} onPress={() => pop()} />
    <Button label="Kirim" {...{ isSubmitting, disabled }} onPress={onSend} />
  </ButtonRow>
);
