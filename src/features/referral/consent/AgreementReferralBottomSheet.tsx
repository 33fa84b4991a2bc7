import { type ReactNode, useEffect, useState } from 'react';
import { ScrollView, View } from 'react-native';
import { AgreementGate } from '@/features/accounts/shared/agreement/AgreementGate';
import { scrollerProps } from '@/platform/input/desktop';
import { dayjs } from '@/pure/dates';
import { setToggleReferralDataStatus } from '@/services/api/referral';
import { useSubmit } from '@/services/hooks';
import { onSessionEnd } from '@/services/session';
import { useAppSelector } from '@/store';
import type { ReferralConsent } from '@/store/general/accountSheets';
import { closeAgreementReferral } from '@/store/overlays';
import { Button } from '@/ui/buttons/Button';
import { ButtonRow } from '@/ui/buttons/ButtonRow';
import { SubmitButton } from '@/ui/buttons/SubmitButton';
import { VariantButton } from '@/ui/buttons/VariantButton';
import { Checkbox } from '@/ui/fields/Checkbox';
import { Html } from '@/ui/html/Html';
import type { HtmlStyles } from '@/ui/html/styles';
import { Label } from '@/ui/Label';
import { Message, MessageTitle } from '@/ui/Message';
import { Sheet } from '@/ui/sheets/Sheet';
import { useSizes } from '@/ui/sizes';
import { createUseStyles } from '@/ui/styles';
import { theme } from '@/ui/theme';

const GIVEN = 'Permohonan pengajuan tampilkan Data Pribadi pada Referral telah disetujui.';
const close = () => void closeAgreementReferral();

/** Asks a referred client whether the partner may see the account's data. */
export const AgreementReferralBottomSheet = () => {
  const { visible, ...request } = useAppSelector(({ generalReducer }) => generalReducer.referralBottomSheet);
  // The checkbox keeps its state while the sheet is closed, but the next client starts with a tick again.
  const [isAgreed, setAgreed] = useState(true);
  const agreement = { isAgreed, setAgreed };
  useEffect(() => onSessionEnd(() => setAgreed(true)), []);
  if (!visible) return null;
  if (request.type === 'off') return <Withdrawal {...request} />;
  if (request.type === 'cta') return <Decision key={request.account} {...request} {...agreement} />;
  return request.type === 'on' && <Consent {...request} {...agreement} />;
};

const Withdrawal = ({ onPress, submitting }: ReferralConsent) => (
  <Sheet visible name="Apakah Anda Yakin?" onClose={close}>
    <Message
      picture={{ name: 'dataHidden', height: 140 }}
      title="Apakah Anda Yakin?"
      text="Dengan menonaktifkan tombol ini maka Data Pribadi Anda tidak akan ditampilkan kepada Referral."
    >
      <ButtonRow>
        <Button label="Batal" onPress={close} />
        <VariantButton noGradient label="Ya" isSubmitting={submitting} onPress={() => onPress?.()} />
      </ButtonRow>
    </Message>
  </Sheet>
);

interface ConsentProps extends ReferralConsent {
  isAgreed: boolean;
  setAgreed: (isAgreed: boolean) => void;
}

const Consent = ({ dataContent, onPress, submitting, isAgreed, setAgreed }: ConsentProps) => (
  <AgreementSheet text={dataContent} isAgreed={isAgreed} onAgree={setAgreed}>
    <VariantButton noGradient label="Batal" onPress={close} />
    <SubmitButton label="Kirim" isReady={isAgreed} isSubmitting={submitting} onPress={() => onPress?.()} />
  </AgreementSheet>
);

/** An answer is required: the sheet can be dismissed only after sending one has failed. */
const Decision = ({ dataContent, account = '', isAgreed, setAgreed }: ConsentProps) => {
  const [hasFailed, setFailed] = useState(false);
  const [send, isSubmitting] = useSubmit(setToggleReferralDataStatus, {
    // Offline the request fails at once, which unlocks the sheet.
    skipOnlineCheck: true,
    successText: isAgreed ? GIVEN : undefined,
    onSettled: ({ end }) => (end === 'done' ? close() : setFailed(true)),
  });
  return (
    <AgreementSheet text={dataContent} isAgreed={isAgreed} onAgree={setAgreed} isLocked={!hasFailed}>
      {hasFailed && <VariantButton noGradient label="Tutup" onPress={close} />}
      <Button
        label="Kirim"
        isSubmitting={isSubmitting}
        onPress={() => void send({ account, is_agree: isAgreed ? 1 : 0 })}
      />
    </AgreementSheet>
  );
};

interface AgreementSheetProps {
  text: ReferralConsent['dataContent'];
  isAgreed: boolean;
  onAgree: (isAgreed: boolean) => void;
  isLocked?: boolean;
  /** The buttons. */
  children: ReactNode;
}

const AgreementSheet = ({ text, isAgreed, onAgree, isLocked, children }: AgreementSheetProps) => {
  const styles = useStyles();
  const { wp } = useSizes();
  const htmlStyles = useHtmlStyles();
  return (
    <Sheet
      visible
      ownScroll
      height={wp(580)}
      name={text?.agreement_header}
      onClose={() => !isLocked && close()}
    >
      <AgreementGate>
        <MessageTitle size={14}>{text?.agreement_header}</MessageTitle>
        <ScrollView {...scrollerProps} style={styles.text} contentContainerStyle={styles.textContent}>
          <Html source={text?.agreement_body ?? ''} styles={htmlStyles} />
        </ScrollView>
        <View style={styles.footer}>
          <Checkbox label="Saya Setuju" value={isAgreed} onCheckChange={onAgree} />
          <View style={styles.date}>
            <Label color="textGrey">Pernyataan Pada Tanggal</Label>
            <Label bold>{dayjs().format('DD - MM - YYYY')}</Label>
          </View>
          <ButtonRow>{children}</ButtonRow>
        </View>
      </AgreementGate>
    </Sheet>
  );
};

const useStyles = createUseStyles(({ wp }) => ({
  text: { flex: 1, marginTop: wp(12), borderTopWidth: 1, borderColor: theme.borderCreateLiveColor },
  textContent: { paddingVertical: wp(12) },
  footer: { gap: wp(12), paddingTop: wp(12) },
  date: { flexDirection: 'row', justifyContent: 'space-between' },
}));

const useHtmlStyles = createUseStyles(({ nz }): HtmlStyles => {
  const text = { fontSize: nz(11.5), color: theme.greyText };
  return {
    p: { ...text, marginBottom: nz(8) },
    li: text,
    div: { flexDirection: 'row', alignItems: 'flex-end', justifyContent: 'space-between' },
  };
});
