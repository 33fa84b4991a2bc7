import { navigate } from '@/services/navigation';
import { Button } from '@/ui/buttons/Button';
import { MessagePage } from '@/ui/page/MessagePage';

/** Shown after a request to reactivate a dormant account, which the client completes by e-mail. */
const AfterReactiveAccount = () => (
  <MessagePage
    picture="mailSent"
    title={'Permintaan Aktivasi Akun Live \nBerhasil Dikirim'}
    text={'Silakan cek email Anda untuk menyelesaikan\nproses verifikasi.'}
  >
    <Button label="SELESAI" onPress={() => navigate('Dashboard')} />
  </MessagePage>
);

export default AfterReactiveAccount;
