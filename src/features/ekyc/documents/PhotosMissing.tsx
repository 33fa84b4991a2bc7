import { Label } from '@/ui/Label';
import { useSizes } from '@/ui/sizes';

/** Tells, below the document cards, why the button is disabled. */
export const PhotosMissing = () => {
  const { wp } = useSizes();
  return (
    <Label center color="textGrey" style={{ marginTop: wp(20) }}>
      Mohon untuk upload dokumen
    </Label>
  );
};
