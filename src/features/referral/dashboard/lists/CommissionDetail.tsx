import { useParams } from '@/services/navigation';
import { Label } from '@/ui/Label';
import { Page } from '@/ui/page/Page';
import { NothingChosen } from '@/ui/states/NothingChosen';
import { Column, Columns, Panel } from '../parts/Panel';

/** One account's commission, day by day. */
export default function CommissionDetail() {
  const { detail: row } = useParams<'commissionDetail'>();
  if (!row) return <NothingChosen />;
  return (
    <Page>
      <Panel
        title={row.client_first_name}
        subtitle={row.client_email}
        aside={<Label medium>{row.account}</Label>}
      >
        <Columns>
          <Column label="Total Lot" value={row.total_lot} />
          <Column label="Commision" value={row.net_commission_amount} />
        </Columns>
      </Panel>
      {row.detail?.data?.map((day, index) => (
        <Panel key={index}>
          <Columns>
            <Column label="Date" value={day.date} />
            <Column label="Total Lot" value={day.total_lot} />
            <Column label="Commision" value={day.net_commission_amount} />
          </Columns>
        </Panel>
      ))}
    </Page>
  );
}
