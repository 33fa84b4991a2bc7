import { useEffect, useEffectEvent } from 'react';
import { trackMixpanelPage } from '@/services/analytics';
import { navigate, useParams } from '@/services/navigation';
import { Button } from '@/ui/buttons/Button';
import { Outcome } from '../parts/Outcome';

/** Explains why a PIN is needed, to a user who is about to move money without one. */
const PinConfirmation = () => {
  const params = useParams<'pinConfirmation'>();
  const track = useEffectEvent(() => trackMixpanelPage(`${params.origin} Create PIN Introduction`));
  useEffect(() => track(), []);
  return (
    <Outcome
      accent
      picture="pinNeeded"
      title="Tingkatkan Keamanan Akun"
      text="Segera buat PIN Anda untuk mengakses Aplikasi QIVA dan melakukan Tarik Dana atau Overbook."
    >
      <Button
        testID="btn_create_pin_now"
        label="Buat PIN Sekarang"
        onPress={() => navigate('pinRegistration', params)}
      />
    </Outcome>
  );
};

export default PinConfirmation;
