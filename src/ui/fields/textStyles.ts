import { createUseStyles } from '../styles';
import { fonts, theme } from '../theme';

export const PLACEHOLDER = '#8f969f';

/** The text inside a field. A `TextInput` can't be a `Label`, so the font is named here. */
export const useTextStyles = createUseStyles(({ nz }) => ({
  text: { flex: 1, fontFamily: fonts.medium, fontSize: nz(12), color: theme.black },
  placeholder: { color: PLACEHOLDER },
  green: { color: theme.mainColor },
  error: { color: theme.red1 },
}));
