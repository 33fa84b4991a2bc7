import { navigate, push } from '@/services/navigation';
import { Button } from '@/ui/buttons/Button';
import { Outcome } from '../parts/Outcome';

const makePin = () =>
  push('pinRegistration', {
    mode: 'FORCE_UPDATE_PIN',
    origin: 'Withdrawal',
    navigationCallback: () => navigate('WithDraw'),
  });

/** Asks a client without a PIN to create one before a withdrawal. */
const RecomendationPin = () => (
  <Outcome
    picture="pinNeeded"
    title="Rekomendasi Keamanan"
    text="Untuk dapat melakukan Penarikan Dana di QIVA, yuk tingkatkan keamanan akun Anda dengan membuat PIN terlebih dahulu"
  >
    <Button testID="btn_pin_create" label="Buat PIN Sekarang" onPress={makePin} />
  </Outcome>
);

export default RecomendationPin;
