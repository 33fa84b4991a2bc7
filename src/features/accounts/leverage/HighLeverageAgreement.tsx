import { useEffect, useState } from 'react';
import { trackMixpanelPage } from '@/services/analytics';
import { getHighLeverageSubmit } from '@/services/api/accounts';
import { useParams } from '@/services/navigation';
import { Page } from '@/ui/page/Page';
import { NothingChosen } from '@/ui/states/NothingChosen';
import { AgreementBar } from '../shared/agreement/AgreementBar';
import { AgreementGate } from '../shared/agreement/AgreementGate';
import { AgreementText } from '../shared/agreement/AgreementText';
import { fillAgreement } from '../shared/agreement/fillAgreement';
import { useAlertedRequest } from '../useAlertedRequest';
import { backToFreshList } from './backToFreshList';

/** The addendum by which the client accepts high leverage. */
const HighLeverageAgreement = () => {
  const { dataAgreement, item } = useParams<'HighLeverageAgreement'>();
  const [isAgreed, setAgreed] = useState(false);
  const [submit, isSubmitting] = useAlertedRequest(getHighLeverageSubmit, {
    successAlert: ({ data }) => ({
      type: 'HIGH_LEVERAGE_SUCCESS',
      description_type: 'html',
      description: data?.description?.id || 'High Leverage kini aktif pada akun Anda.',
    }),
    failureAlert: { type: 'HIGH_LEVERAGE_FAILED' },
    onDone: backToFreshList,
    onFailed: backToFreshList,
  });
  useEffect(() => trackMixpanelPage('Other Account List High Leverage Agreement'), []);

  const addendum = dataAgreement?.data;
  if (!item || !addendum?.high_leverage_agreement) return <NothingChosen />;
  const html = fillAgreement(addendum.high_leverage_agreement, {
    identity_type: { value: addendum.identity_type_name, times: 1 },
    identity_no: { value: addendum.identity_no, times: 1 },
    nama_nasabah: { value: addendum.client_full_name, times: 9 },
  });

  return (
    <AgreementGate>
      <Page
        white
        bar={
          <AgreementBar
            statement="Saya Setuju"
            isShort
            isAgreed={isAgreed}
            onToggle={() => setAgreed(!isAgreed)}
            isSubmitting={isSubmitting}
            onSubmit={() => submit({ live_id: item.id, is_agree: 1 })}
          />
        }
      >
        <AgreementText html={html} />
      </Page>
    </AgreementGate>
  );
};

export default HighLeverageAgreement;
