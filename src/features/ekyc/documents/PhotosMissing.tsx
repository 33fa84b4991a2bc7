import { Label } from '@/ui/Label';
import { wp } from '@/ui/sizes';

/** Under document cards: why the button is grey. */
export const PhotosMissing = () => (
  <Label center color="textGrey" style={{ marginTop: wp(20) }}>
    Mohon untuk upload dokumen
  </Label>
);
