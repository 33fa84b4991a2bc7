import type { PpaAgreement } from '@/model/accountList';

/** The text before and after the clause on disputes. Undefined when there is nothing to sign. */
export const agreementBlocks = (agreement: PpaAgreement | undefined) => {
  const [before, , after] = agreement?.agreement_mobile_explode ?? [];
  return before || after ? { before, after } : undefined;
};
