import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { AgreementConsent } from '@/features/accounts/shared/agreement/AgreementBar';
import type { Forum } from '@/features/accounts/shared/agreement/DisputeClause';
import { ADJUST_EVT } from '@/config/settings';
import { dayjs } from '@/pure/dates';
import { findCurrentAgreementStep } from '@/pure/forms';
import { sameId } from '@/pure/ids';
import { isDone } from '@/pure/replies';
import {
  adjustEvent,
  ANALYTIC,
  nationalityMixPanelTrack,
  trackEvent,
  trackMixpanelPage,
} from '@/services/analytics';
import { eKycAgreementStoreAll, eKycGetEkycAgreementViewAll } from '@/services/api/documents';
import { useLoad, useOnFocus, useSubmit } from '@/services/hooks';
import { pop, push, reset } from '@/services/navigation';
import { useAppDispatch, useAppSelector } from '@/store';
import { setAgreeReferral } from '@/store/registration';
import { Checkbox } from '@/ui/fields/Checkbox';
import { Label } from '@/ui/Label';
import { useSizes } from '@/ui/sizes';
import { PER_CLIENT } from '../form/loadStep';
import { AgreementPager } from '../shared/AgreementPager';
import { LiveAccountProgressRevamp } from '../parts/LiveAccountProgressRevamp';
import { StepButtons } from '../parts/StepButtons';
import { APPLICATION_FLOW, type StepProps } from '../stepRoute';
import { AgreementBody, ProvisionOfCredentialPage } from './AgreementBody';
import { agreementPages } from './agreementPages';
import { asFailure, saveAndFinish } from './saveAndFinish';

/** The agreements of an application. A simple one ends with them; a full one goes on to its review. */
export const Perjanjian = ({ typeAccount: dataType, nationality_type_id, under21Check }: StepProps) => {
  const { wp } = useSizes();
  const dispatch = useAppDispatch();
  const isSimple = dataType === 'simple';
  const applicant = { nationality_type_id, under21Check };
  const { data, state, reload } = useLoad(eKycGetEkycAgreementViewAll, undefined, PER_CLIENT);
  const documents = data?.document ?? [];
  const pages = agreementPages(documents, !isSimple);
  const [index, setIndex] = useState(0);
  const { document, number = 1 } = pages[index] ?? {};
  const isLast = index === pages.length - 1;

  // Kept in the store, so that a declined consent survives reopening the agreements.
  const isAgreeReferral = useAppSelector(
    ({ createLiveAccountReducer }) => createLiveAccountReducer.isAgreeReferral,
  );
  const is_agree_referral = isAgreeReferral ? 1 : 0;
  const [isAgreed, setAgreed] = useState(true);
  const [chosenForum, setForum] = useState<Forum>();
  const provision = isSimple ? undefined : documents.find(({ name }) => name === 'provision-of-credential');
  const forum = chosenForum ?? (sameId(provision?.case_dispute_resolve_id, 2) ? 2 : 1);
  const isProvision = !!document && document === provision;
  const isReferralStatement = document?.name === 'statement-referral-data';

  const trackPage = (shown: number) =>
    trackMixpanelPage(
      `Create Live Agreement ${shown}`,
      nationalityMixPanelTrack(isSimple ? 'simple' : 'full', nationality_type_id, under21Check),
    );
  useOnFocus((isReturn) => (isReturn && isSimple) || trackPage(number));

  const turnTo = (next: number, isTracked = true) => {
    const page = pages[next];
    if (!page) return pop();
    setIndex(next);
    if (isTracked && page.number !== number) trackPage(page.number);
  };

  const [storeAgreements, isStoring] = useSubmit(
    () => eKycAgreementStoreAll({ is_agree_referral, case_dispute_id: forum }),
    {
      onDone: () =>
        push('CreateLiveAccountFullCdd', { screen: 'Tinjauan', typeAccount: dataType, ...applicant }),
    },
  );
  const [finish, isFinishing] = useSubmit(
    async () => {
      const stored = await eKycAgreementStoreAll({ is_agree_referral });
      return isDone(stored) ? saveAndFinish('simple_cdd') : asFailure(stored);
    },
    {
      ...APPLICATION_FLOW,
      onDone: (dataContent) => reset('successPage', { typeAccount: 'simple', dataContent, ...applicant }),
      onSettled: ({ end }) => {
        if (end !== 'done') return;
        trackEvent(ANALYTIC.appLiveSuccess);
        adjustEvent(ADJUST_EVT.registerLive);
      },
    },
  );
  const next = () => (!isLast ? turnTo(index + 1) : void (isSimple ? finish() : storeAgreements()));

  return (
    <AgreementPager
      index={index}
      turnMs={isSimple ? 500 : 100}
      header={{ translateKey: 'perjanjian' }}
      onRetry={state === 'loading' ? undefined : reload}
      onBack={(by) => (isProvision && by === 'backButton') || turnTo(index - 1, by === 'header')}
      top={
        <LiveAccountProgressRevamp
          stage="agreement"
          currentStep={findCurrentAgreementStep(pages.length, index)}
        />
      }
      bar={
        <>
          {isProvision && (
            <AgreementConsent
              statement="Saya telah membaca, mengerti dan setuju terhadap semua ketentuan yang tercantum dalam perjanjian ini"
              isAgreed={isAgreed}
              onToggle={() => setAgreed(!isAgreed)}
            />
          )}
          {isReferralStatement && (
            <View style={styles.date}>
              <Label size={11}>Pernyataan dibuat pada Tanggal:</Label>
              <Label bold>{dayjs().format('DD - MM - YYYY')}</Label>
            </View>
          )}
          <StepButtons
            onBack={() => turnTo(index - 1)}
            backTestID={index === 0 || isProvision ? 'btn_cancel' : 'btn_back'}
            onPress={next}
            testID={isLast && !isProvision ? 'btn_submit' : 'btn_next'}
            isReady={isAgreed || !isProvision}
            isSubmitting={isStoring || isFinishing}
          />
        </>
      }
    >
      {isProvision ? (
        <ProvisionOfCredentialPage document={document} forum={forum} onChoose={setForum} />
      ) : (
        document && (
          <>
            <AgreementBody document={document} />
            {isReferralStatement && (
              <Checkbox
                label="Saya Setuju"
                value={isAgreeReferral}
                onCheckChange={(isChecked) => dispatch(setAgreeReferral(isChecked))}
              />
            )}
            <Label bold center style={{ marginTop: wp(20) }}>
              Page {number} of {documents.length}
            </Label>
          </>
        )
      )}
    </AgreementPager>
  );
};

const styles = StyleSheet.create({
  date: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', justifyContent: 'space-between' },
});
