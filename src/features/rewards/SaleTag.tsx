import { Label } from '@/ui/Label';
import { createUseStyles } from '@/ui/styles';
import { theme } from '@/ui/theme';

/** Lies over the upper left corner of a reward's picture. */
export const SaleTag = () => (
  <Label bold size={10} color="white" style={useStyles().tag}>
    SALE
  </Label>
);

const useStyles = createUseStyles(({ wp }) => ({
  tag: {
    position: 'absolute',
    top: 0,
    left: 0,
    paddingHorizontal: wp(10),
    paddingVertical: wp(3),
    borderBottomRightRadius: wp(8),
    backgroundColor: theme.isSaleBg,
  },
}));
