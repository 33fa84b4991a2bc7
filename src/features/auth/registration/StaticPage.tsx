import { getTermsConditionData } from '@/services/api/content';
import { useLoad } from '@/services/hooks';
import { useParams } from '@/services/navigation';
import { translate } from '@/texts';
import { BaseLoader } from '@/ui/states/BaseLoader';
import { useHeader } from '@/ui/page/useHeader';
import { WebPage } from '@/ui/page/WebPage';
import { LoadFailed } from '@/ui/states/LoadFailed';

const TERMS = { translateKey: 'termsCondition' } as const;
const UNKNOWN = {};

/** A text of the broker's web site. The terms are the only one there is. */
const StaticPage = () => {
  const isTerms = useParams<'staticPage'>().slug === 'terms-condition';
  const { state, data, reload } = useLoad(getTermsConditionData, isTerms ? undefined : null);
  useHeader(isTerms ? TERMS : UNKNOWN);

  if (state === 'idle') return null;
  if (state === 'loading') return <BaseLoader />;
  if (!data?.url) return <LoadFailed alone onRetry={reload} />;
  return <WebPage address={data.url} title={translate('termsCondition')} />;
};

export default StaticPage;
