import { nz } from '../sizes';
import { createUseStyles } from '../styles';
import { fonts, theme } from '../theme';

export const PLACEHOLDER = '#8f969f';

/** What is written in a field. */
export const useTextStyles = createUseStyles(() => ({
  text: { flex: 1, fontFamily: fonts.medium, fontSize: nz(12), color: theme.black },
  placeholder: { color: PLACEHOLDER },
  green: { color: theme.mainColor },
  wrong: { color: theme.red1 },
}));
