import { useEffect, useState } from 'react';
import { CLIENT_PATH } from '@/config/settings';
import { sameId } from '@/pure/ids';
import { trackMixpanelPage } from '@/services/analytics';
import {
  getHighLeverageAttributes,
  highLeverageDisabledSubmit,
  hightLeverageDeactive,
} from '@/services/api/accounts';
import { navigate, pop, useParams } from '@/services/navigation';
import { closeErrorAlert } from '@/store/overlays';
import { Button } from '@/ui/buttons/Button';
import { VariantButton } from '@/ui/buttons/VariantButton';
import { Label } from '@/ui/Label';
import { PageBar } from '@/ui/page/Page';
import { WebPage } from '@/ui/page/WebPage';
import { ConfirmSheet } from '../ConfirmSheet';
import { useAlertedRequest } from '../useAlertedRequest';
import { backToFreshList } from './backToFreshList';

const SWITCHED_OFF =
  'Sekarang rasio leverage pada akun Anda telah berubah menjadi <strong>1:100</strong>. Apabila Anda mengalami kendala, silakan hubungi Customer Support.';

/** The broker's web page about high leverage, with a button below that switches it on or off. */
const HighLeverageOnboarding = () => {
  const { item, datas } = useParams<'highLeverage'>();
  const isActive = sameId(datas?.data?.leverage_status_id, 2);
  const [isAsking, setAsking] = useState(false);

  useEffect(() => {
    const status = isActive ? 'Active' : 'Non Active';
    trackMixpanelPage('Other Account List High Leverage', { 'High Leverage Status': status });
    closeErrorAlert();
  }, [isActive]);

  const failure = {
    failureAlert: { type: 'HIGH_LEVERAGE_FAILED' },
    onFailed: () => {
      setAsking(false);
      pop();
    },
  } as const;
  const [loadAgreement] = useAlertedRequest(getHighLeverageAttributes, {
    ...failure,
    onDone: (dataAgreement) => navigate('HighLeverageAgreement', { dataAgreement, item }),
  });
  const switchOffFailure = {
    ...failure,
    failureAlert: { type: 'HIGH_LEVERAGE_FAILED', title: 'Penonaktifan High Leverage Gagal' },
  } as const;
  const [checkSwitchOff] = useAlertedRequest(hightLeverageDeactive, {
    ...switchOffFailure,
    onDone: () => setAsking(true),
  });
  const [switchOff, isSubmitting] = useAlertedRequest(highLeverageDisabledSubmit, {
    ...switchOffFailure,
    successAlert: () => ({
      type: 'HIGH_LEVERAGE_SUCCESS_DISABLED',
      description_type: 'html',
      description: SWITCHED_OFF,
    }),
    onDone: () => {
      setAsking(false);
      backToFreshList();
    },
  });

  return (
    <>
      <WebPage
        title="High Leverage"
        address={`${CLIENT_PATH}/clientarea/leverageMobile?activeState=${isActive ? 1 : 3}`}
      />
      {item && (
        <PageBar>
          {isActive ? (
            <VariantButton
              noGradient
              label="Nonaktifkan"
              onPress={() => checkSwitchOff({ live_id: item.id })}
            />
          ) : (
            <Button label="Aktifkan Sekarang" onPress={() => loadAgreement({ live_id: item.id })} />
          )}
        </PageBar>
      )}
      <ConfirmSheet
        visible={isAsking}
        picture="leverageOff"
        title="Nonaktifkan High Leverage"
        confirmLabel="Nonaktifkan"
        isSubmitting={isSubmitting}
        onConfirm={() => item && switchOff({ live_id: item.id })}
        onClose={() => setAsking(false)}
      >
        Rasio leverage Anda akan langsung berubah menjadi <Strong>1:100</Strong>. Pastikan margin Anda cukup
        agar transaksi tidak ditutup otomatis oleh sistem<Strong>(Auto Cut)</Strong>. Apakah Anda yakin untuk
        menonaktifkan High Leverage di akun ini?
      </ConfirmSheet>
    </>
  );
};

export default HighLeverageOnboarding;

const Strong = ({ children }: { children: string }) => (
  <Label bold size={13} line={21}>
    {children}
  </Label>
);
