import { useEffect } from 'react';
import { mixpanelTrackPage } from '@/services/analytics';
import { reset, useParams } from '@/services/navigation';
import { Button } from '@/ui/buttons/Button';
import { theme } from '@/ui/theme';
import { Outcome } from './parts/Outcome';

/** Greets a returning client who has been given a new demo account, then goes on with the sign-in. */
const ReactiveDemo = () => {
  const { redirect = 'Dashboard', params, packLogic } = useParams<'ReactiveDemo'>();
  useEffect(() => void mixpanelTrackPage('Demo Regenerate Success'), []);

  const proceed = async () => {
    if (redirect === 'Dashboard') await packLogic?.();
    reset(redirect, params);
  };

  return (
    <Outcome
      picture="demoReady"
      title="Hai, selamat datang kembali!"
      text="Akun Demo baru Anda sudah berhasil dibuat dan siap digunakan."
    >
      <Button
        testID="btn_trade_sekarang"
        label="Trading Sekarang"
        noGradient
        style={{ backgroundColor: theme.greenDemo }}
        onPress={proceed}
      />
    </Outcome>
  );
};

export default ReactiveDemo;
