import { useState } from 'react';
import { isYes } from '@/pure/forms';
import { CONNECTION_TEXT } from '@/pure/replies';
import { trackMixpanelPage } from '@/services/analytics';
import {
  getReferralAgreementView,
  getToggleReferralDataStatus,
  setToggleReferralDataStatus,
} from '@/services/api/referral';
import { useLoad, useSubmit } from '@/services/hooks';
import { store, useAppSelector } from '@/store';
import { closeAgreementReferral, openAgreementReferral, showToast } from '@/store/overlays';
import { accountIdSelector } from '@/store/selectors';
import { ServerSwitch } from './ServerSwitch';

const GIVEN = 'Permohonan pengajuan tampilkan Data Pribadi pada Referral telah disetujui.';
const WITHDRAWN = 'Tampilan data pribadi kepada referral berhasil dinonaktifkan.';

const trackConsent = () => {
  const { nationality_type_name, is_full_cdd, is_age_under_21 } =
    store.getState().authorizationReducer.clientDetail;
  trackMixpanelPage('Other Referral Agreement', {
    Nationality: nationality_type_name,
    'CDD Type': is_full_cdd ? 'Standard' : 'Simple',
    ...(!!is_age_under_21 && { 'Form Type': 'u21' }),
  });
};

/** The consent to show an account's data to the partner who referred the client. */
export const ConsentRow = () => {
  const account = useAppSelector(accountIdSelector);
  return <AccountConsent key={account} account={account} />;
};

const AccountConsent = ({ account }: { account: string }) => {
  const status = useLoad(getToggleReferralDataStatus, { account });
  const text = useLoad(getReferralAgreementView, { account });
  const [saved, setSaved] = useState<{ is_agree?: boolean | number }>();
  const isGiven = isYes((saved ?? status.data)?.is_agree);

  const [save] = useSubmit(setToggleReferralDataStatus, {
    loader: true,
    successText: isGiven ? WITHDRAWN : GIVEN,
    onSettled: (outcome) => {
      closeAgreementReferral();
      if (outcome.end !== 'done' && outcome.end !== 'unknown') return;
      const answer = outcome.end === 'done' ? outcome.reply.data : undefined;
      setSaved(answer ?? undefined);
      // Without an answer, only the server knows whether the partner sees the data.
      if (!answer) status.reload();
      if (outcome.end === 'done' && !isGiven) trackConsent();
    },
  });

  const handleAgreementReferral = () => {
    if (!isGiven && !text.data?.agreement_body) {
      showToast(text.refusal?.text ?? CONNECTION_TEXT, 'error');
      return text.reload();
    }
    const onPress = () => void save({ account, is_agree: isGiven ? 0 : 1 });
    openAgreementReferral({ dataContent: text.data, type: isGiven ? 'off' : 'on', onPress });
  };

  return (
    !!status.data?.is_show_toggle && (
      <ServerSwitch
        icon="users-round"
        title="Tampilkan Data ke Referral"
        isLoading={status.state === 'loading'}
        isOn={status.state === 'ready' ? isGiven : undefined}
        onChange={handleAgreementReferral}
        onRetry={status.reload}
      />
    )
  );
};
