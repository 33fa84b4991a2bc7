import { createUseStyles } from '../styles';
import { fonts, theme } from '../theme';
import type { HtmlStyle, HtmlStyles } from './styles';

const column: HtmlStyle = { alignSelf: 'stretch' };
const row: HtmlStyle = { flexGrow: 1, flexDirection: 'row', alignSelf: 'stretch' };
const bold: HtmlStyle = { fontFamily: fonts.bold };
const italic: HtmlStyle = { fontStyle: 'italic' };

/** The default style of each tag and class. */
export const useBasicStyles = createUseStyles(({ nz, wp }): HtmlStyles => {
  const heading = (size: number): HtmlStyle => ({
    ...bold,
    fontSize: nz(size),
    lineHeight: nz(size * 1.5),
    marginVertical: nz(6),
  });
  const text = { fontFamily: fonts.regular, fontSize: nz(12), lineHeight: nz(21), color: theme.dark2 };
  const cell = { ...text, flex: 1, marginBottom: nz(6), fontFamily: fonts.medium };
  return {
    text,
    p: { marginBottom: nz(8) },
    h1: heading(18),
    h2: heading(16),
    h3: heading(14),
    h4: heading(12),
    h5: heading(12),
    h6: heading(12),
    strong: bold,
    b: bold,
    em: italic,
    i: italic,
    u: { textDecorationLine: 'underline' },
    s: { textDecorationLine: 'line-through' },
    a: { color: theme.mainColor, textDecorationLine: 'underline' },
    center: { textAlign: 'center' },
    blockquote: {
      marginVertical: nz(8),
      paddingLeft: nz(12),
      borderLeftWidth: 2,
      borderColor: theme.mainColor,
    },
    dd: { marginLeft: nz(12) },
    hr: { height: 1, marginVertical: nz(12), backgroundColor: theme.metagroupBorder },

    ul: { marginLeft: nz(10) },
    ol: { marginVertical: nz(12) },
    bullet: {
      width: nz(7.5),
      height: nz(7.5),
      marginTop: nz(8),
      marginRight: nz(12),
      borderRadius: nz(3.75),
      backgroundColor: theme.black,
    },
    number: { minWidth: nz(18), marginRight: nz(4) },

    table: column,
    tbody: column,
    caption: column,
    thead: row,
    tfoot: row,
    tr: row,
    td: cell,
    th: {
      ...cell,
      alignItems: 'center',
      justifyContent: 'center',
      marginTop: nz(12),
      marginBottom: nz(24),
      borderRightWidth: 1,
      borderColor: theme.borderCreateLiveColor,
      textAlign: 'center',
    },
    rnagreement: { paddingVertical: nz(12) },
    rnpreview: { fontSize: nz(10), lineHeight: nz(17), color: theme.metagroup },

    '.fontSize16': { fontSize: nz(16) },
    '.bold': bold,
    '.uespacer20': { marginTop: nz(20) },
    '.text-danger': {
      width: '100%',
      padding: wp(12),
      paddingTop: wp(20),
      borderRadius: wp(8),
      color: theme.red1,
      backgroundColor: theme.redOpacity,
    },
    '.normal-list': { color: theme.dark2 },
    '.danger-list': { color: theme.red1 },
  };
});
