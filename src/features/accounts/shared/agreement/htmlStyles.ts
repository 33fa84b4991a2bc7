import type { HtmlStyle, HtmlStyles } from '@/ui/html/styles';
import { createUseStyles } from '@/ui/styles';
import { fonts, theme } from '@/ui/theme';

/** The tags and classes of the client agreement. */
export const useClientAgreementStyles = createUseStyles(({ nz }): HtmlStyles => {
  const cell = (width: number, fontFamily: string, size: number): HtmlStyle => ({
    flex: undefined,
    width: nz(width),
    alignItems: 'center',
    justifyContent: 'center',
    marginTop: 0,
    marginBottom: 0,
    padding: nz(2),
    borderWidth: 1,
    borderColor: theme.borderCreateLiveColor,
    fontFamily,
    fontSize: nz(size),
    textAlign: 'center',
  });
  const book = { fontFamily: fonts.regular };
  const mark = { width: nz(15), height: nz(15), borderRadius: nz(7.5) };
  return {
    p: book,
    div: book,
    span: book,
    li: { fontFamily: fonts.medium, marginTop: nz(12) },
    '.tableBorderDouble': {
      marginBottom: nz(15),
      padding: nz(10),
      borderWidth: 1,
      borderColor: theme.borderCreateLiveColor,
    },
    '.fontLighter': book,
    '.fontBold': { fontFamily: fonts.medium, backgroundColor: 'red' },
    '.marginTop10': { marginTop: nz(10) },
    '.thTable': cell(70, fonts.medium, 12),
    '.tdTable': cell(70, fonts.regular, 8),
    '.thTableBottom': cell(90, fonts.medium, 10),
    '.tdTableBottom': cell(90, fonts.regular, 10),
    '.bulletChecked': { ...mark, borderWidth: nz(4), borderColor: theme.mainColor },
    '.bullet': { ...mark, backgroundColor: theme.metagroupBorder },
    '.displayFlex': { flexDirection: 'row' },
  };
});
