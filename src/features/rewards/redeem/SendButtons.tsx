import { pop } from '@/services/navigation';
import { Button } from '@/ui/buttons/Button';
import { ButtonRow } from '@/ui/buttons/ButtonRow';
import { VariantButton } from '@/ui/buttons/VariantButton';

export const SendButtons = ({ onSend, isSubmitting }: { onSend: () => void; isSubmitting?: boolean }) => (
  <ButtonRow>
    <VariantButton noGradient label="Batalkan" disabled={isSubmitting} onPress={() => pop()} />
    <Button label="Kirim" isSubmitting={isSubmitting} onPress={onSend} />
  </ButtonRow>
);
