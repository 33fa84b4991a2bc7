import { useState } from 'react';
import { View } from 'react-native';
import type { ReactivationAttributes, ReferralData } from '@/model/referral';
import { getReactivationAttributes, submitReactivationReferral } from '@/services/api/referral';
import { useInFront, useSubmit } from '@/services/hooks';
import { store, useAppSelector } from '@/store';
import { setIsActivationReferral } from '@/store/general';
import { openAlert } from '@/store/overlays';
import {
  activeSalesCodeSelector,
  contactSalesSelector,
  reactivationReferralSelector,
} from '@/store/selectors';
import { Button } from '@/ui/buttons/Button';
import { SubmitButton } from '@/ui/buttons/SubmitButton';
import { Illustration } from '@/ui/illustrations';
import { Message, MessageText, MessageTitle } from '@/ui/Message';
import { HelpSheet, HelpTopic } from '@/ui/sheets/HelpSheet';
import { Sheet } from '@/ui/sheets/Sheet';
import { createUseStyles } from '@/ui/styles';
import { Panel } from '../parts/Panel';
import { InfoLine } from './Line';
import { ReactiveReferralBottomSheet } from './ReactiveReferralBottomSheet';

const INFO_TITLE = 'Informasi Akun Referral Anda';
const INFO = [
  'Sistem secara otomatis menonaktifkan Akun Referral Anda karena selama lebih dari 6 bulan akun Anda tidak menerima rebate/komisi, dihitung dari bulan terakhir mendapatkan komisi. Serta tidak ditemukan nasabah referral Anda yang memiliki akun berstatus aktif. ',
  'Jangan khawatir, Akun Referral Anda dapat diaktifkan kembali melalui tombol Aktifkan Akun Referral di halaman sebelumnya.',
];

const onRefused = (description: string) =>
  openAlert({
    type: 'FAILED_REACTIVE_REFERRAL',
    title: 'Permintaan Reaktivasi Akun Referral Tidak Berhasil',
    description,
  });

/** The request for a reactivation. The tab holds it, so that it outlasts the card's reloads. */
export const useReactivation = () => {
  const alias = useAppSelector(
    (state) => activeSalesCodeSelector(state)?.alias || contactSalesSelector(state)?.alias_link,
  );
  const [isSubmitted, setSubmitted] = useState(false);
  const [salesPeople, setSalesPeople] = useState<ReactivationAttributes>();
  const [isMoving, setMoving] = useState(true);

  const [submit, isSubmitting] = useSubmit(submitReactivationReferral, {
    onRefused,
    onSettled: (outcome) => {
      if (outcome.end !== 'done') return;
      setSubmitted(true);
      openAlert({ type: 'SUCCESS_REACTIVE_REFERRAL', description: outcome.reply.data?.message?.id });
    },
  });
  const [start, isStarting] = useSubmit(() => getReactivationAttributes({ alias }), {
    onRefused,
    onDone: ({ data }) => {
      if (data?.reactivation_type === 'different_sales') setSalesPeople(data);
      else void submit({ reactivation_type: 'same_sales' });
    },
  });

  const onClose = () => setSalesPeople(undefined);
  const onConfirm = () => {
    onClose();
    void submit(
      isMoving
        ? { reactivation_type: 'different_sales', alias: alias ?? '', alias_type: 'sales' }
        : { reactivation_type: 'same_sales' },
    );
  };
  return {
    start,
    isSubmitted,
    isBusy: isStarting || isSubmitting,
    choice: { salesPeople, isMoving, setMoving, onClose, onConfirm },
  };
};

interface InactiveCardProps {
  refData: ReferralData;
  reactivation: ReturnType<typeof useReactivation>;
}

/** Stands in for the links while they can't be used. */
export const InactiveCard = ({ refData, reactivation }: InactiveCardProps) => {
  const styles = useStyles();
  const [isInfoOpen, setInfoOpen] = useState(false);
  const isSent = reactivation.isSubmitted || !!refData.reactivation_data?.is_already_submit_reactivation;
  const [title, text] =
    refData.process_status === 'reactivation'
      ? ['Akun Referral tidak aktif', 'Mohon Maaf, saat ini link referral Anda tidak dapat digunakan.']
      : [
          'Akun Referral Anda sudah tidak aktif',
          'Mohon maaf, saat ini link referral Anda sudah tidak dapat digunakan.',
        ];
  return (
    <Panel>
      <View style={styles.message}>
        <Illustration name="mascotAsleep" height={110} />
        <MessageTitle size={14}>{title}</MessageTitle>
        <MessageText small>{text}</MessageText>
      </View>
      {!!refData.is_show_reactivation && (
        <View style={styles.actions}>
          <InfoLine label="Informasi akun referral Anda" onPress={() => setInfoOpen(true)} />
          <SubmitButton
            testID="reactivation_referral"
            label={isSent ? 'Email Aktivasi Terkirim' : 'Aktifkan Akun Referral'}
            isReady={!isSent}
            isSubmitting={!isSent && reactivation.isBusy}
            onPress={reactivation.start}
          />
          <HelpSheet visible={isInfoOpen} name={INFO_TITLE} onClose={() => setInfoOpen(false)}>
            <HelpTopic title={INFO_TITLE} paragraphs={INFO} />
          </HelpSheet>
          <ReactiveReferralBottomSheet {...reactivation.choice} />
        </View>
      )}
    </Panel>
  );
};

const REACTIVATED = 'Akun Referral Anda sudah aktif kembali';
const dismiss = () => void store.dispatch(setIsActivationReferral({ visible: false, isReactivation: false }));

export const ReferralReactivatedBottomSheet = () => {
  const { visible } = useAppSelector(reactivationReferralSelector);
  const isInFront = useInFront();
  return (
    <Sheet visible={!!visible && isInFront} name={REACTIVATED} onClose={dismiss}>
      <Message
        picture={{ name: 'mascotCheering', height: 150 }}
        title={REACTIVATED}
        text="Selamat! Akun Referral Anda sudah aktif kembali dan link referral sudah dapat digunakan."
      >
        <Button label="Mengerti" onPress={dismiss} />
      </Message>
    </Sheet>
  );
};

const useStyles = createUseStyles(({ wp }) => ({
  message: { alignItems: 'center', gap: wp(6) },
  actions: { gap: wp(16), marginTop: wp(6) },
}));
