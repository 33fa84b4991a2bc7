import { translate } from '@/texts';
import { Label } from '@/ui/Label';
import { Notice } from '../Notice';

/** The banner above the bank accounts and their history. */
export const WindowAlert = () => (
  <Notice color="opacityRed">
    <Label center size={11}>
      {translate('manageBankAccountAlert')}
    </Label>
  </Notice>
);
