import type { ReactNode } from 'react';
import type { ApiReply } from '@/model/api';
import { DONE } from '@/pure/replies';
import { useLoad } from '@/services/hooks';
import { loadHtmlRenderer } from '@/ui/html/Html';
import { Page } from '@/ui/page/Page';
import { BaseLoader } from '@/ui/states/BaseLoader';
import { LoadFailed } from '@/ui/states/LoadFailed';

const load = () =>
  loadHtmlRenderer().then(
    () => DONE,
    (): ApiReply => ({ status: 0 }),
  );

/** Shows an agreement only once the lazy HTML renderer has loaded, so that nobody can sign a blank page. */
export const AgreementGate = ({ children }: { children: ReactNode }) => {
  const { state, reload } = useLoad(load, undefined, { perAccount: false });
  if (state === 'ready') return children;
  return <Page white>{state === 'failed' ? <LoadFailed onRetry={reload} /> : <BaseLoader />}</Page>;
};
