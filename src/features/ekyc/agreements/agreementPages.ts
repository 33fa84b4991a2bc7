import type { AgreementDocument } from '@/model/registration';
import { sameId } from '@/pure/ids';

export interface AgreementPage {
  document: AgreementDocument;
  /** Its document's place in the list, from 1. */
  number: number;
}

const isRiskAnnouncement = ({ id, name }: AgreementDocument) =>
  sameId(id, 4) || name === 'risks-announcement';

/**
 * One page for each document. `withStatements` adds one for each statement of the risk announcement, with the
 * same number as the announcement.
 */
export const agreementPages = (documents: AgreementDocument[], withStatements: boolean): AgreementPage[] => {
  const risks = withStatements ? documents.find(isRiskAnnouncement) : undefined;
  const statements = (risks?.agreement_body ?? []).map(({ statement }) => ({
    id: 0,
    name: '',
    agreement_header: statement,
  }));
  return documents.flatMap((each, index) =>
    [each, ...(each === risks ? statements : [])].map((document) => ({ document, number: index + 1 })),
  );
};
