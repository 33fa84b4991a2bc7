import { ScrollView, View } from 'react-native';
import { AgreementText } from '@/features/accounts/shared/agreement/AgreementText';
import { DisputeClause, type Forum } from '@/features/accounts/shared/agreement/DisputeClause';
import { useClientAgreementStyles } from '@/features/accounts/shared/agreement/htmlStyles';
import type { AgreementDocument } from '@/model/registration';
import { scrollerProps } from '@/platform/input/desktop';
import { Html } from '@/ui/html/Html';
import { type HtmlStyles, useHtmlTableTagsStyle } from '@/ui/html/styles';
import { useSizes } from '@/ui/sizes';
import { createUseStyles } from '@/ui/styles';
import { fonts, theme } from '@/ui/theme';

export const AgreementBody = ({ document }: { document: AgreementDocument }) => {
  const styles = { ...useHtmlTableTagsStyle(), ...useClassStyles() };
  const { wp } = useSizes();
  const gridStyles = useGridStyles();
  const name = document.name ?? '';
  const html =
    (name.startsWith('trading_rule') && document.agreement_header_mobile) || document.agreement_header;
  const source = `<rnagreement>${html ?? ''}</rnagreement>`;
  if (!name.startsWith('trading_fact') && name !== 'verification-document-simplecdd')
    return <Html source={source} styles={styles} />;

  // Wide tables scroll sideways; the text around them stays in the page's width.
  return (html ?? '').split(/(<table[\s\S]*?<\/table>)/i).map((part, index) =>
    index % 2 ? (
      <ScrollView
        key={index}
        {...scrollerProps}
        horizontal
        style={{ flexGrow: 0 }}
        contentContainerStyle={{ flexGrow: 1 }}
      >
        <View style={{ flexGrow: 1, width: wp(COLUMN_WIDTH) * columnsOf(part) }}>
          <Html source={part} styles={gridStyles} />
        </View>
      </ScrollView>
    ) : (
      part.trim() !== '' && <Html key={index} source={`<rnagreement>${part}</rnagreement>`} styles={styles} />
    ),
  );
};

const COLUMN_WIDTH = 96;
const columnsOf = (table: string) =>
  Math.max(...table.split(/<tr/i).map((row) => row.match(/<t[dh][\s>]/gi)?.length ?? 0));

interface ProvisionProps {
  document: AgreementDocument;
  forum: Forum;
  onChoose: (forum: Forum) => void;
}

/** The client agreement, whose clause on disputes is a choice. */
export const ProvisionOfCredentialPage = ({ document, ...choice }: ProvisionProps) => {
  const styles = { ...useClientAgreementStyles(), '.fontBold': { fontFamily: fonts.medium } };
  const [before, , after] = document.agreement_body_mobile ?? [];
  return (
    <>
      <AgreementText html={before} styles={styles} />
      <DisputeClause hasDefault {...choice} />
      <AgreementText html={after} styles={styles} numberedAfter={before} />
    </>
  );
};

const useClassStyles = createUseStyles(({ nz }): HtmlStyles => ({
  '.container': { flexGrow: 1, flexDirection: 'row', alignItems: 'flex-start' },
  '.wordWrap': { flex: 1 },
  '.boldText': { fontFamily: fonts.bold },
  '.boldItalicText': { fontFamily: fonts.bold, fontStyle: 'italic' },
  '.subtitle': { marginTop: nz(10), fontFamily: fonts.medium, fontSize: nz(14), lineHeight: nz(20) },
  '.redText': { color: theme.red1 },
}));

const useGridStyles = createUseStyles(({ nz, wp }): HtmlStyles => {
  const line = { borderColor: theme.borderCreateLiveColor };
  const cell = {
    ...line,
    marginTop: 0,
    marginBottom: 0,
    padding: wp(6),
    borderRightWidth: 1,
    borderBottomWidth: 1,
    fontSize: nz(11),
    lineHeight: nz(16),
  };
  return {
    table: { ...line, borderTopWidth: 1, borderLeftWidth: 1 },
    th: { ...cell, fontFamily: fonts.bold, backgroundColor: theme.lightGrey1 },
    td: { ...cell, fontFamily: fonts.regular },
  };
});
