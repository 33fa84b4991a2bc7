import { MessagePage } from '@/ui/page/MessagePage';
import { navigate, reset, useParams } from '@/services/navigation';
import { translate } from '@/texts';
import { Button } from '@/ui/buttons/Button';
import { theme } from '@/ui/theme';

/** Shown after the request for a new bank account has been sent. */
const SuksesBank = () => {
  const { origin } = useParams<'SuccessAddBankAccount'>();
  const finish = () =>
    origin === 'manualDeposit' ? navigate('RiwayatBank', { origin }) : reset('Dashboard');
  return (
    <MessagePage picture="inReview" title={translate('RekeningBerhasil')} text={translate('VerifikasiBank')}>
      <Button
        noGradient
        label={translate('selesai')}
        style={{ backgroundColor: theme.mainColor }}
        onPress={finish}
      />
    </MessagePage>
  );
};

export default SuksesBank;
