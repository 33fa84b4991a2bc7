import { useState } from 'react';
import { View } from 'react-native';
import type { ApiReply, Id } from '@/model/api';
import type { BankAccountRecord } from '@/model/funds';
import { joinTexts } from '@/pure/texts';
import { SaveRecipientBankAccount as saveRecipient } from '@/services/api/funds';
import { getDashboardInitialData } from '@/services/api/user';
import { useSubmit } from '@/services/hooks';
import { navigate, type RouteName } from '@/services/navigation';
import { store } from '@/store';
import { closeAlert, openAlert } from '@/store/overlays';
import { Button } from '@/ui/buttons/Button';
import { SubmitButton } from '@/ui/buttons/SubmitButton';
import { Card } from '@/ui/Card';
import { DropDown } from '@/ui/fields/DropDown';
import { Label } from '@/ui/Label';
import { Pill } from '@/ui/Pill';
import { createUseStyles } from '@/ui/styles';

/** The values of `bank_commission_status_id`. */
export const COMMISSION = { waiting: 1, active: 2 };

interface RekeningReferralProps {
  /** The reply of `getBankAccountList`. A new one undoes a choice that wasn't saved. */
  responseBank?: ApiReply<BankAccountRecord[]>;
  /** Reloads `responseBank`. */
  reload: () => void;
  /** The route that the success page returns to. */
  pageName: RouteName;
}

const toOption = (bank: BankAccountRecord) => ({
  value: bank.id,
  label: joinTexts(' - ', bank.bank_name, joinTexts(' ', bank.bank_account_no, bank.bank_account_name)),
  commisionStatus: Number(bank.bank_commission_status_id) || 0,
});

/** A referral partner chooses the bank account that receives the commissions. */
export const RekeningReferralComponent = ({ responseBank, reload, pageName }: RekeningReferralProps) => {
  const styles = useStyles();
  const options = (responseBank?.data ?? [])
    .map(toOption)
    .sort((a, b) => a.commisionStatus - b.commisionStatus);
  const [choice, setChoice] = useState<{ value: Id | null; responseBank: typeof responseBank }>();
  const chosen =
    options.find(({ value }) => choice?.responseBank === responseBank && value === choice?.value) ??
    options.find(({ commisionStatus }) => Object.values(COMMISSION).includes(commisionStatus)) ??
    options[0];
  const isWaiting = chosen?.commisionStatus === COMMISSION.waiting;
  const isActive = chosen?.commisionStatus === COMMISSION.active;

  const [save, isSaving] = useSubmit(
    async (id: Id, isApprove: boolean) => {
      const reply = await saveRecipient({ id });
      return reply && { ...reply, isApprove };
    },
    {
      unseenText: 'Perubahan rekening penerima bonus referral telah didaftarkan.',
      onDone: ({ isApprove }) => navigate('SuksesUbahReferral', { pageName, isApprove }),
      onSettled: ({ end }) => {
        if (end === 'done' || end === 'unknown') closeQuestion();
        // Without a reply, only the server knows which account it is now.
        if (end === 'unknown') reload();
      },
    },
  );
  const [showAlert, isAsking] = useSubmit(getDashboardInitialData, {
    onDone: ({ data }) => {
      if (!chosen) return;
      if (data?.referral?.is_bank_commission_auto_approve) return void save(chosen.value, true);
      askToAgree(() => save(chosen.value, false));
    },
  });

  return (
    <Card style={styles.card}>
      <Label role="heading" bold size={13} color="dark1">
        Rekening Penerima Bonus Referral
      </Label>
      <DropDown
        label="No. Rekening Bank"
        placeholder="Pilih Rekening Penerima Bonus Referral"
        items={options}
        value={chosen?.value}
        onValueChange={(value) => setChoice({ value, responseBank })}
        disabled={isWaiting}
        rootStyle={styles.field}
      />
      {!isWaiting && (
        <SubmitButton
          testID="save_rekening_referral"
          label="Simpan Rekening Referral"
          isReady={!!chosen && !isActive}
          isSubmitting={isAsking || isSaving}
          onPress={showAlert}
        />
      )}
      {(isWaiting || isActive) && (
        <View style={styles.status}>
          <Label size={10} color="textGrey">
            Status Rekening
          </Label>
          <Pill
            label={isActive ? 'Active' : 'Diproses - Menunggu Approval'}
            color={isActive ? 'blue1' : 'inComplete'}
          />
        </View>
      )}
    </Card>
  );
};

const askToAgree = (onAgree: () => Promise<unknown>) =>
  openAlert({
    type: 'BANK_REFERRAL_CONFIRMATION',
    description:
      'Rekening penerima bonus referral akan diperbarui paling lambat 1x24 jam apakah Anda setuju?',
    lockHideBackground: true,
    bottomComponent: () => <AgreeButton onAgree={onAgree} />,
  });

/** Leaves another alert open, which may have taken the question's place. */
const closeQuestion = () => {
  if (store.getState().generalReducer.alertBottomSheet.type === 'BANK_REFERRAL_CONFIRMATION') closeAlert();
};

/** Holds its own state: it is rendered inside the alert, which doesn't re-render with the card. */
const AgreeButton = ({ onAgree }: { onAgree: () => Promise<unknown> }) => {
  const styles = useStyles();
  const [isSaving, setSaving] = useState(false);
  const agree = async () => {
    setSaving(true);
    await onAgree();
    setSaving(false);
  };
  // Spaced to sit next to the sheet's own button, not the text.
  return <Button label="Setuju" isSubmitting={isSaving} onPress={agree} rootStyle={styles.agree} />;
};

const useStyles = createUseStyles(({ wp }) => ({
  card: { gap: wp(14), marginTop: wp(12), padding: wp(14) },
  field: { marginTop: wp(6) },
  status: { alignItems: 'flex-start', gap: wp(4) },
  agree: { marginTop: wp(12), marginBottom: wp(-6) },
}));
