import { goBackOnce } from '@/services/navigation';
import { translate } from '@/texts';
import type { ButtonProps } from '@/ui/buttons/Button';
import { ButtonRow } from '@/ui/buttons/ButtonRow';
import { SubmitButton } from '@/ui/buttons/SubmitButton';
import { VariantButton } from '@/ui/buttons/VariantButton';

interface StepButtonsProps extends ButtonProps {
  /** Shows only an "Edit" button, without "Kembali". */
  isEdit?: boolean;
  isReady?: boolean;
  onBack?: () => void;
  backTestID?: string;
}

/** "Kembali" and "Lanjut", for a page's `bar`. The other props go to "Lanjut". */
export const StepButtons = ({
  isEdit,
  isReady = true,
  onBack,
  backTestID = 'btn_cancel',
  ...submit
}: StepButtonsProps) => (
  <ButtonRow>
    {!isEdit && (
      <VariantButton
        noGradient
        label={translate('ButtonKembali')}
        testID={backTestID}
        onPress={() => goBackOnce(onBack)}
      />
    )}
    <SubmitButton
      label={isEdit ? 'Edit' : translate('ButtonLanjut')}
      testID="btn_submit"
      isReady={isReady}
      {...submit}
    />
  </ButtonRow>
);
