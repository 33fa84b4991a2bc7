import { reset, useParams } from '@/services/navigation';
import { Button } from '@/ui/buttons/Button';
import { ResultView } from '../parts/ResultView';

/** What the back office asked for has been sent. */
export default function SuksesReupload() {
  const { title, desc, labelButton } = useParams<'SuksesReupload'>();
  return (
    <ResultView
      light
      picture="inReview"
      title={title || 'Foto Ulang Dokumen Berhasil'}
      text={
        desc ||
        'Tim kami sedang mengecek ulang foto dokumen Anda. Mohon menunggu email dari kami untuk mengetahui status pembukaan akun Anda.'
      }
    >
      <Button label={labelButton || 'Ke Beranda'} onPress={() => reset('Dashboard')} />
    </ResultView>
  );
}
