import type { BankAccountRecord } from '@/model/funds';
import { isYes } from '@/pure/forms';
import { translate } from '@/texts';
import { Button } from '@/ui/buttons/Button';
import { VariantButton } from '@/ui/buttons/VariantButton';
import { Message } from '@/ui/Message';
import { Dialog } from '@/ui/sheets/Dialog';
import { createUseStyles } from '@/ui/styles';
import { COMMISSION } from '../shared/RekeningReferralComponent';

const DESCRIPTIONS = {
  ALERTONEBANK: 'alertOneBank',
  ALERTREFERALBANK: 'alertReferralBank',
  ALERTREFERALONPROSESS: 'alertReferralOnProgress',
  DELETEBANK: 'alertDeleteBankAcc',
} as const;
type DescriptionType = keyof typeof DESCRIPTIONS;

export const commissionStatusOf = (bank: BankAccountRecord) =>
  isYes(bank.is_commission) ? Number(bank.bank_commission_status_id) : undefined;

/** The last bank account can't be deleted, nor can the one that receives commissions. */
export const checkBankAccount = (bank: BankAccountRecord, count: number): DescriptionType => {
  if (count < 2) return 'ALERTONEBANK';
  const status = commissionStatusOf(bank);
  if (status === COMMISSION.active) return 'ALERTREFERALBANK';
  return status === COMMISSION.waiting ? 'ALERTREFERALONPROSESS' : 'DELETEBANK';
};

interface InformationBankModalProps {
  descriptionType: DescriptionType;
  isDeleting: boolean;
  onDelete: () => void;
  hideModal: () => void;
}

/** Confirms the deletion of a bank account, or tells why it can't be deleted. */
export const InformationBankModal = ({
  descriptionType,
  isDeleting,
  onDelete,
  hideModal,
}: InformationBankModalProps) => {
  const styles = useStyles();
  const isDelete = descriptionType === 'DELETEBANK';
  const title = translate(isDelete ? 'delete_bank' : 'bank_cannot_delete');
  return (
    <Dialog visible name={title} onClose={hideModal} style={styles.dialog}>
      <Message
        picture={{ name: 'bankAccount', height: 91 }}
        title={title}
        text={translate(DESCRIPTIONS[descriptionType])}
      >
        {isDelete ? (
          <>
            <Button label="Hapus" isSubmitting={isDeleting} onPress={onDelete} />
            <VariantButton noGradient label="Batalkan" onPress={hideModal} />
          </>
        ) : (
          <Button label="Mengerti" onPress={hideModal} />
        )}
      </Message>
    </Dialog>
  );
};

const useStyles = createUseStyles(({ wp }) => ({
  dialog: { width: wp(320), alignItems: 'stretch', paddingHorizontal: wp(20) },
}));
