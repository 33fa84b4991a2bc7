import { Button } from '@/ui/buttons/Button';
import { Label } from '@/ui/Label';
import { Intro } from '../parts/Intro';

interface NewEmailProps {
  title?: string;
  /** Masked. */
  address: string;
  onSend: () => void;
}

/** Shown until the code has gone out to the new e-mail address. No other channel could prove that address. */
export const NewEmail = ({ title = '', address, onSend }: NewEmailProps) => (
  <>
    <Intro picture="mailToSend" title={title}>
      Kode OTP akan dikirimkan ke <Label bold>{address}</Label>
    </Intro>
    <Button testID="btn_verify_email" label="Verifikasi via Email" onPress={onSend} />
  </>
);
