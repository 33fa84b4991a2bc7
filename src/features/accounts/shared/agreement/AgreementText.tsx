import { Html, type HtmlProps } from '@/ui/html/Html';
import { type HtmlStyles, useHtmlTableTagsStyle } from '@/ui/html/styles';
import { createUseStyles } from '@/ui/styles';
import { fonts } from '@/ui/theme';

interface AgreementTextProps extends Omit<HtmlProps, 'source' | 'onLink'> {
  html: string | undefined;
}

/** The text of an agreement, or a part of it. Clause numbers continue across its lists. */
export const AgreementText = ({ html, styles, numberedAfter = '', ...options }: AgreementTextProps) => {
  const tables = useHtmlTableTagsStyle();
  const lists = useListStyles();
  if (!html) return null;
  return (
    <Html
      source={`<rnagreement>${html}</rnagreement>`}
      styles={{ ...tables, ...lists, ...styles }}
      numberedAfter={numberedAfter}
      {...options}
    />
  );
};

const useListStyles = createUseStyles(({ nz }): HtmlStyles => ({
  ol: { marginVertical: 0 },
  li: { marginTop: nz(12) },
  number: { fontFamily: fonts.bold },
  bullet: { display: 'none' },
}));
