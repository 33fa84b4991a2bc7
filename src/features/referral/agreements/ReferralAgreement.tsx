import { useState } from 'react';
import { View } from 'react-native';
import { SUPPORT_EMAIL } from '@/config/settings';
import type { Fields } from '@/model/api';
import type { ReferralAgreement as Agreement } from '@/model/referral';
import {
  getReferralAgreementData,
  referralAgreementAgree,
  referralAgreementAgreeActive,
  registerReferral,
  registerReferralFinal,
} from '@/services/api/referral';
import { useHasJustChanged, useLoad, useSubmit } from '@/services/hooks';
import { pop, useParams } from '@/services/navigation';
import { refreshData } from '@/services/session/user/refresh';
import { translate } from '@/texts';
import { Button } from '@/ui/buttons/Button';
import { Logo } from '@/ui/images/Logo';
import { Label } from '@/ui/Label';
import { MessageText, MessageTitle } from '@/ui/Message';
import { Page } from '@/ui/page/Page';
import { BaseLoader } from '@/ui/states/BaseLoader';
import { LoadFailed } from '@/ui/states/LoadFailed';
import { createUseStyles } from '@/ui/styles';
import { theme } from '@/ui/theme';
import { RedirectToProgramme } from '../programme/RedirectToProgramme';
import { COMPANY_STATEMENT } from './agreementHtml';
import { APPLICATION, sendInTurn } from './submission';

const STATEMENTS = [COMPANY_STATEMENT, 'referral-statement-as-employee'];
const TURN_MS = 400;

/** The lengths of the articles' titles. A title follows the article's number (8 characters) and a space. */
const STEP_1_TITLE_LENGTHS = [35, 35, 45, 20, 25, 10, 7];
const STEP_3_TITLE_LENGTHS = [35, 15, 23, 15, 6, 15, 16, 6, 16, 17, 15, 17, 15, 15, 15, 15, 15, 15, 8];

const renewAgreements = () =>
  sendInTurn([
    ...STATEMENTS.map((agreement_code) => () => referralAgreementAgreeActive({ agreement_code })),
    () => registerReferralFinal(),
    async () => (await refreshData()) ?? { status: 0 },
  ]);

const apply = (registerData: Fields) =>
  sendInTurn([
    ...[...STATEMENTS, 'referral-agreement'].map(
      (agreement_code) => () => referralAgreementAgree({ agreement_code }),
    ),
    () => registerReferral(registerData),
  ]);

const RENEWAL = {
  flow: ['ReferralAgreement'],
  unseenText: 'Persetujuan referral Anda berhasil diperbarui.',
  onDone: () => pop(),
} as const;

/** The agreements as plain texts, in three steps. An "old" partner only renews them, and starts at step 2. */
export default function ReferralAgreement() {
  const { data, referral_agreement_type } = useParams<'ReferralAgreement'>();
  if (referral_agreement_type === 'old') return <Steps />;
  return data ? <Steps registerData={data} /> : <RedirectToProgramme />;
}

const Steps = ({ registerData }: { registerData?: Fields }) => {
  const styles = useStyles();
  const [step, setStep] = useState(registerData ? 1 : 2);
  // The button stays in its place, so a double tap would accept the next step unread.
  const isTurning = useHasJustChanged(step, TURN_MS);
  const { data, state, reload } = useLoad(() => getReferralAgreementData(), undefined, { perAccount: false });
  const [referralSubmission, isSubmitting] = useSubmit(
    () => (registerData ? apply(registerData) : renewAgreements()),
    registerData ? APPLICATION : RENEWAL,
  );
  const accept = () => {
    if (isTurning) return;
    if (step < 3) setStep(step + 1);
    else void referralSubmission();
  };

  const agreement = data?.agreement_list?.[3 - step];
  if (!agreement?.body_bohay?.length)
    return state === 'loading' ? <BaseLoader /> : <LoadFailed onRetry={reload} />;
  return (
    <Page
      key={step}
      white
      bar={<Button label={translate('ButtonMengerti')} isSubmitting={isSubmitting} onPress={accept} />}
    >
      <View style={styles.text}>
        {step === 1 && <Agreement1 {...agreement} />}
        {step === 2 && <Agreement2 {...agreement} />}
        {step === 3 && <Agreement3 {...agreement} />}
      </View>
    </Page>
  );
};

const Agreement1 = ({ label, body_bohay: texts = [] }: Agreement) => (
  <>
    <MessageTitle size={14}>{label}</MessageTitle>
    <Label center line={21}>
      {texts[0]}
    </Label>
    <Articles texts={texts} titleLengths={STEP_1_TITLE_LENGTHS} />
  </>
);

const Agreement2 = ({ label, body_bohay: texts = [] }: Agreement) => (
  <>
    <MessageTitle size={14}>{label}</MessageTitle>
    {texts.slice(0, 7).map((text, index) => (
      <Label key={index} center={index === 0 || index > 4} line={21}>
        {text}
      </Label>
    ))}
  </>
);

const Agreement3 = ({ body_bohay: texts = [] }: Agreement) => (
  <>
    <View style={useStyles().letterhead}>
      <Logo width={90} color={theme.dark1} />
      <MessageText small>{`QIVA, Pialang Berjangka\nJakarta, Indonesia\n${SUPPORT_EMAIL}`}</MessageText>
    </View>
    <Articles texts={texts} titleLengths={STEP_3_TITLE_LENGTHS} />
  </>
);

/** Leaves out the first text, which is the introduction. */
const Articles = ({ texts, titleLengths }: { texts: string[]; titleLengths: number[] }) =>
  texts.slice(1, titleLengths.length + 1).map((text, index) => {
    const titleEnd = 9 + titleLengths[index]!;
    const isTitleOnOwnLine = text[titleEnd] === '\n';
    return (
      <View key={index}>
        <Label role="heading" bold center line={21} color="dark1">
          {`${text.slice(0, 8)}\n${text.slice(9, titleEnd).trim()}`}
        </Label>
        <Label center line={21}>
          {isTitleOnOwnLine ? text.slice(titleEnd + 1) : text}
        </Label>
      </View>
    );
  });

const useStyles = createUseStyles(({ wp }) => ({
  text: { gap: wp(16), paddingTop: wp(20) },
  letterhead: { alignItems: 'center', gap: wp(8) },
}));
