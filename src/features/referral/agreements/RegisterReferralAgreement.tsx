import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { AgreementGate } from '@/features/accounts/shared/agreement/AgreementGate';
import { AgreementText } from '@/features/accounts/shared/agreement/AgreementText';
import { AgreementPager } from '@/features/ekyc/shared/AgreementPager';
import type { Fields } from '@/model/api';
import type { ReferralAgreement } from '@/model/referral';
import { trackMixpanelPage } from '@/services/analytics';
import { getReferalAccountBank, referralAgreementAgree, registerReferral } from '@/services/api/referral';
import { useLoad, useSubmit } from '@/services/hooks';
import { pop } from '@/services/navigation';
import { store } from '@/store';
import { translate } from '@/texts';
import { Button } from '@/ui/buttons/Button';
import type { HtmlStyles } from '@/ui/html/styles';
import { Label } from '@/ui/Label';
import { createUseStyles } from '@/ui/styles';
import { fonts } from '@/ui/theme';
import { RedirectToProgramme } from '../programme/RedirectToProgramme';
import { COMPANY_STATEMENT, getDate, renderContentHtml, signerOf, TERMS } from './agreementHtml';
import { APPLICATION, sendInTurn } from './submission';

/** Ignored in the company statement, which is laid out for paper. */
const PAPER_LAYOUT = ['padding-left', 'text-align', 'padding'];

const consentTo = ({ agreement_code }: ReferralAgreement, form: Fields) =>
  referralAgreementAgree({
    agreement_code,
    ...Object.fromEntries(
      Object.entries(signerOf(form)).map(([name, value]) => [`attributes[${name}]`, value]),
    ),
  });

/** The agreements of an application, a page each. The last consent sends the application itself. */
export default function RegisterReferralAgreement() {
  // Read once: the stored form is emptied while this page is still on screen.
  const [form] = useState(() => store.getState().generalReducer.createReferral.form);
  if (Object.keys(form).length === 0) return <RedirectToProgramme />;
  return (
    <AgreementGate>
      <Agreements form={form} />
    </AgreementGate>
  );
}

const Agreements = ({ form }: { form: Fields }) => {
  const styles = useStyles();
  const htmlStyles: Record<string, HtmlStyles> = {
    [TERMS]: useTermsStyles(),
    [COMPANY_STATEMENT]: useStatementStyles(),
  };
  const { data, state, reload } = useLoad(() => getReferalAccountBank(), undefined, { perAccount: false });
  const [index, setIndex] = useState(0);
  const agreements = data?.agreement_list ?? [];
  const agreement = agreements[index];
  const isLast = index === agreements.length - 1;
  useEffect(() => {
    trackMixpanelPage(`Referral Register Agreement ${Math.min(index + 1, 3)}`);
  }, [index]);

  const [handleSubmit, isSubmitting] = useSubmit(
    (signed: ReferralAgreement) =>
      isLast
        ? sendInTurn([() => consentTo(signed, form), () => registerReferral(form)])
        : consentTo(signed, form),
    isLast
      ? APPLICATION
      : // Doesn't advance if the user has gone back meanwhile.
        { onSettled: ({ end }) => end === 'done' && setIndex((now) => (now === index ? now + 1 : now)) },
  );

  return (
    <AgreementPager
      index={index}
      onRetry={state === 'loading' ? undefined : reload}
      onBack={() => (index > 0 ? setIndex(index - 1) : pop())}
      header={{
        renderRight: () => (
          <Label medium line={20} color="white">{`${index + 1} of ${agreements.length}`}</Label>
        ),
      }}
      bar={
        <>
          <View style={styles.date}>
            <Label size={11} color="textGrey">
              Pernyataan dibuat pada tanggal:
            </Label>
            <Label bold>{getDate()}</Label>
          </View>
          <Button
            testID={isLast ? 'btn_submit' : 'btn_next'}
            label={translate(isLast ? 'ButtonMengerti' : 'ButtonLanjut')}
            isSubmitting={isSubmitting}
            onPress={() => agreement && void handleSubmit(agreement)}
          />
        </>
      }
    >
      {!!agreement?.body && (
        <AgreementText
          html={renderContentHtml(agreement, form)}
          styles={htmlStyles[agreement.agreement_code]}
          ignoredStyles={agreement.agreement_code === COMPANY_STATEMENT ? PAPER_LAYOUT : undefined}
          numberSuffix=""
        />
      )}
    </AgreementPager>
  );
};

const useStyles = createUseStyles(() => ({
  date: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', justifyContent: 'space-between' },
}));

const useTermsStyles = createUseStyles(({ nz }): HtmlStyles => ({
  text: { fontFamily: fonts.regular, fontSize: nz(12), lineHeight: nz(21) },
}));

const useStatementStyles = createUseStyles(({ nz }): HtmlStyles => ({ p: { marginTop: nz(10) } }));
