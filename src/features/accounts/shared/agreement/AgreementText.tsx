import { Html, type HtmlProps } from '@/ui/html/Html';
import { type HtmlStyles, useHtmlTableTagsStyle } from '@/ui/html/styles';
import { nz } from '@/ui/sizes';
import { createUseStyles } from '@/ui/styles';
import { fonts } from '@/ui/theme';

interface AgreementTextProps extends Pick<HtmlProps, 'styles' | 'numberedAfter' | 'numberSuffix'> {
  html: string | undefined;
}

/** The text of an agreement, or a part of it. Clause numbers continue across its lists. */
export const AgreementText = ({ html, styles, numberedAfter = '', numberSuffix }: AgreementTextProps) => {
  const tables = useHtmlTableTagsStyle();
  const lists = useListStyles();
  if (!html) return null;
  return (
    <Html
      source={`<rnagreement>${html}</rnagreement>`}
      styles={{ ...tables, ...lists, ...styles }}
      numberedAfter={numberedAfter}
      numberSuffix={numberSuffix}
    />
  );
};

const useListStyles = createUseStyles((): HtmlStyles => ({
  ol: { marginVertical: 0 },
  li: { marginTop: nz(12) },
  number: { fontFamily: fonts.bold },
  bullet: { display: 'none' },
}));
