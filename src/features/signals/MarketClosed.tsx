import { Icon } from '@/ui/Icon';
import { Label } from '@/ui/Label';
import { theme } from '@/ui/theme';

/** Stands in a row's value box in place of its figure. */
export const MarketClosed = () => (
  <>
    <Icon name="circle-minus" size={12} color={theme.pendingTitle} />
    <Label medium size={10} color="pendingTitle">
      Market Tutup
    </Label>
  </>
);
