import { useEffect, useEffectEvent } from 'react';
import { RekeningReferralComponent } from '@/features/funds/shared/RekeningReferralComponent';
import type { ReferralData } from '@/model/referral';
import { isDone } from '@/pure/replies';
import { getBankAccountList } from '@/services/api/funds';
import { getMarkupLink, getMyLink } from '@/services/api/partners';
import { getProgramReferral } from '@/services/api/referral';
import { useLoad, useOnFocus } from '@/services/hooks';
import { settle } from '@/services/request/settle';
import { Page } from '@/ui/Page';
import { BaseLoader } from '@/ui/states/BaseLoader';
import { LoadFailed } from '@/ui/states/LoadFailed';
import { AgreementsCard, ContactCard, TotalsCard, UltraLowCard } from './cards';
import { InactiveCard, ReferralReactivatedBottomSheet, useReactivation } from './InactiveCard';
import { LinksCard, MarkupInfo } from './LinksCard';
import { WidgetCard } from './WidgetCard';

const FAILED = { status: 0, data: undefined };

const loadDashboard = async () => {
  const [program, banks] = await Promise.all([getProgramReferral(), getBankAccountList()]);
  if (!isDone(program) || !isDone(banks)) return FAILED;
  const outcome = await settle(getMyLink);
  const isInactive = outcome.end === 'refused' && outcome.text === 'Referral not active';
  if (outcome.end !== 'done' && !isInactive) return FAILED;
  const links = outcome.end === 'done' ? outcome.reply.data : undefined;
  return { status: 1, data: { record: program.data ?? {}, banks, links } };
};

interface DashboardTabProps {
  refType: 'gold' | 'silver';
  /** The record that the page was opened with. */
  refData?: ReferralData;
  onLoad: (record: ReferralData) => void;
}

export const ReferralDashboardTab = ({ refType, refData, onLoad }: DashboardTabProps) => {
  const { state, data, reload } = useLoad(loadDashboard);
  const markupLinks = useLoad(getMarkupLink);
  const reactivation = useReactivation();
  useOnFocus((isReturn) => {
    if (!isReturn) return;
    reload();
    // They hold the alias too.
    markupLinks.reload();
  });

  const report = useEffectEvent(onLoad);
  useEffect(() => {
    if (data) report(data.record);
  }, [data]);

  if (state === 'loading') return <BaseLoader />;
  if (state === 'failed' || !data) return <LoadFailed onRetry={reload} />;

  const { record, banks, links } = data;
  const mayShareLinks = !refData || !!refData.is_show_widget_referral_link?.visible;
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
        <InactiveCard refData={refData} reactivation={reactivation} />
      )}
      <RekeningReferralComponent pageName="Referral" responseBank={banks} />
      {!!record.is_show_ultra_low_button && <UltraLowCard isSaved={!!record.is_show_ultra_low} />}
      <AgreementsCard agreements={record.referral_agreements} />
      {mayShareLinks && <WidgetCard />}
      <ContactCard />
      <ReferralReactivatedBottomSheet />
    </Page>
  );
};
