import { RekeningReferralComponent } from '@/features/funds/shared/RekeningReferralComponent';
import type { ReferralData } from '@/model/referral';
import { getMarkupLink } from '@/services/api/partners';
import { useLoad } from '@/services/hooks';
import { Page } from '@/ui/page/Page';
import { BaseLoader } from '@/ui/states/BaseLoader';
import { LoadFailed } from '@/ui/states/LoadFailed';
import { useRefresh } from '../parts/refresh';
import { AgreementsCard, ContactCard, TotalsCard, UltraLowCard } from './cards';
import { InactiveCard, ReferralReactivatedBottomSheet, useReactivation } from './InactiveCard';
import { LinksCard, MarkupInfo } from './LinksCard';
import type { Overview } from './useOverview';
import { WidgetCard } from './WidgetCard';

interface DashboardTabProps {
  overview: Overview;
  refType: 'gold' | 'silver';
  /** The record that the page was opened with, if any. */
  refData?: ReferralData;
}

export const ReferralDashboardTab = ({ overview, refType, refData }: DashboardTabProps) => {
  const { state, data, reload } = overview;
  const markupLinks = useLoad(getMarkupLink);
  const reactivation = useReactivation();
  useRefresh(() => {
    reload();
    // These links contain the alias too, which may have been changed.
    markupLinks.reload();
  });

  if (state === 'loading') return <BaseLoader />;
  if (state === 'failed' || !data) return <LoadFailed onRetry={reload} />;

  const { record, banks, links } = data;
  const mayShareLinks = refData
    ? !!refData.is_show_widget_referral_link?.visible
    : record.is_show_widget_referral_link?.visible !== false;
  return (
    <Page>
      <TotalsCard record={record} />
      {links && mayShareLinks ? (
        <>
          <LinksCard links={links} clientId={record.client_id} refType={refType} />
          <MarkupInfo
            links={markupLinks.state === 'ready' ? markupLinks.data : undefined}
            onRetry={markupLinks.state === 'failed' ? markupLinks.reload : undefined}
          />
        </>
      ) : (
        <InactiveCard refData={refData ?? record} reactivation={reactivation} />
      )}
      <RekeningReferralComponent pageName="Referral" responseBank={banks} reload={reload} />
      {!!record.is_show_ultra_low_button && <UltraLowCard isSaved={!!record.is_show_ultra_low} />}
      <AgreementsCard agreements={record.referral_agreements} />
      {mayShareLinks && <WidgetCard />}
      <ContactCard />
      <ReferralReactivatedBottomSheet />
    </Page>
  );
};
