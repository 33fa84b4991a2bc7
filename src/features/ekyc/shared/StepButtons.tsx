import { pop } from '@/services/navigation';
import { translate } from '@/texts';
import { ButtonRow } from '@/ui/buttons/ButtonRow';
import { SubmitButton } from '@/ui/buttons/SubmitButton';
import { VariantButton } from '@/ui/buttons/VariantButton';

interface StepButtonsProps {
  /** "Lanjut" by default. */
  label?: string;
  onPress: () => void;
  isReady?: boolean;
  isSubmitting?: boolean;
  testID?: string;
  /** Leaves the page by default. */
  onBack?: () => void;
  backTestID?: string;
}

/** "Kembali" beside the button that leads on. */
export const StepButtons = ({
  label = translate('ButtonLanjut'),
  isReady = true,
  testID = 'btn_submit',
  onBack = () => pop(),
  backTestID = 'btn_back',
  ...button
}: StepButtonsProps) => (
  <ButtonRow>
    <VariantButton noGradient label={translate('ButtonKembali')} testID={backTestID} onPress={onBack} />
    <SubmitButton {...button} label={label} isReady={isReady} testID={testID} />
  </ButtonRow>
);
