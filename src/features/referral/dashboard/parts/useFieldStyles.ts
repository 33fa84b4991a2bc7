import { createUseStyles } from '@/ui/styles';
import { theme } from '@/ui/theme';

/** On the dashboard, fields and buttons stand close under their labels. */
export const useFieldStyles = createUseStyles(({ wp }) => ({
  field: { marginTop: wp(4) },
  box: { height: wp(44), backgroundColor: theme.white },
  button: { height: wp(40), marginTop: wp(8) },
  block: { marginTop: wp(12) },
}));
