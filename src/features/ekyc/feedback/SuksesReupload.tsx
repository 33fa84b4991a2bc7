import { reset, useParams } from '@/services/navigation';
import { Button } from '@/ui/buttons/Button';
import { ResultView } from '../parts/ResultView';

export const PHOTOS_SENT = 'Foto Ulang Dokumen Berhasil';

/** What the back office asked for has been sent. */
export default function SuksesReupload() {
  const { title, desc, labelButton } = useParams<'SuksesReupload'>();
  return (
    <ResultView
      light
      picture="inReview"
      title={title || PHOTOS_SENT}
      text={
        desc ||
        'Tim kami sedang mengecek ulang foto dokumen Anda. Mohon menunggu email dari kami untuk mengetahui status pembukaan akun Anda.'
      }
    >
      <Button label={labelButton || 'Ke Beranda'} onPress={() => reset('Dashboard')} />
    </ResultView>
  );
}
