import { navigate, useParams } from '@/services/navigation';
import { Button } from '@/ui/buttons/Button';
import { Page } from '@/ui/page/Page';
import { Intro } from '../parts/Intro';

/** Requires a new password before the sign-in continues, because the old one may be compromised. */
const ForceUpdatePassword = () => {
  const { authCallback } = useParams<'ForceUpdatePassword'>();
  return (
    <Page>
      <Intro picture="passwordExposed" title="Tingkatkan Keamanan Akun Anda">
        Password akun QIVA Anda dapat diakses oleh publik karena Anda menggunakan kombinasi email dan password
        yang sama saat mengakses platform lain. Segera ubah password Anda untuk meningkatkan keamanan akun
        QIVA Anda.
      </Intro>
      <Button label="Ubah Password" onPress={() => navigate('ChangePassword', { authCallback })} />
    </Page>
  );
};

export default ForceUpdatePassword;
