import { pop } from '@/services/navigation';
import { VariantButton } from '@/ui/buttons/VariantButton';
import { MessagePage } from '@/ui/page/MessagePage';

const NimboVPS = () => (
  <MessagePage
    picture="expertAdvisor"
    title={'Expert Advisor Hanya Dapat\nDiaktifkan & Dijalankan via\nClient Area Desktop'}
    text={'Silakan buka Client Area Desktop Anda dan\nupload EA agar dapat menggunakan\nNimbo VPS.'}
  >
    <VariantButton noGradient label="Mengerti" onPress={() => pop()} />
  </MessagePage>
);

export default NimboVPS;
