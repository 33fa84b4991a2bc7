import { useEffect, useState } from 'react';
import type { HistoryOrder } from '@/model/market';
import { completeRecords } from '@/pure/collections';
import { trackMixpanelButton } from '@/services/analytics';
import { useLoad, useTimeout } from '@/services/hooks';
import { reconnectUserInfo } from '@/services/live';
import { openAlert } from '@/store/overlays';
import { List } from '@/ui/lists/List';
import { useSizes } from '@/ui/sizes';
import { BaseLoader } from '@/ui/states/BaseLoader';
import { LoadFailed } from '@/ui/states/LoadFailed';
import { NoTransaction } from '@/ui/states/NoTransaction';
import { useListStyles } from '../listParts';
import { ALL_ORIGINS, OriginFilter } from '../OriginFilter';
import { BalanceWidget, ProfitLoss } from '../shared/BalanceWidget';
import { HistoryOrderListItem } from './HistoryOrderListItem';
import { CustomRange, PeriodChips } from './PeriodChips';
import {
  CUSTOM,
  type HistoryQuery,
  type Period,
  type PickedDates,
  readHistory,
  reportHistory,
} from './periods';
import { ShareBottomSheet } from './ShareBottomSheet';

interface OrderHistoryProps {
  query: HistoryQuery;
  onQuery: (query: HistoryQuery) => void;
}

/** The closed trades and cancelled orders of a period. */
export const OrderHistory = ({ query, onQuery }: OrderHistoryProps) => {
  const styles = useListStyles();
  const { wp } = useSizes();
  const [origin, setOrigin] = useState(ALL_ORIGINS);
  const [picked, setPicked] = useState<PickedDates>({});
  const [shared, setShared] = useState<HistoryOrder>();
  const { state, data, refusal, reload } = useLoad(readHistory, query);
  const areChipsLocked = useChipLock(query, state);

  const alertText = query.cause === 'tab' ? refusal?.text : undefined;
  useEffect(() => {
    if (alertText) openAlert({ type: 'ORDER_ALERT', description: alertText });
  }, [alertText]);

  const load = (period: Period, cause: HistoryQuery['cause'], dates = picked) =>
    onQuery({ period, cause, picked: period === CUSTOM ? dates : undefined, count: query.count + 1 });
  const choose = (period: Period) => {
    reportHistory(period);
    load(period, 'chip');
  };
  const pick = (dates: PickedDates) => {
    setPicked(dates);
    load(CUSTOM, 'range', dates);
  };
  const refresh = () => {
    void reconnectUserInfo();
    load(query.period, 'range');
  };
  const share = (order: HistoryOrder) => {
    trackMixpanelButton({ buttonPageName: 'Order History', buttonName: 'Share Button', buttonType: 'Icon' });
    setShared(order);
  };

  const orders = completeRecords(data?.history_trade, 'ticket').filter(
    ({ reason }) => origin === ALL_ORIGINS || String(reason) === origin,
  );
  const placeholders = {
    idle: null,
    loading: <BaseLoader loaderRoot={{ paddingVertical: wp(40) }} />,
    failed: <LoadFailed onRetry={reload} />,
    ready: <NoTransaction type="history" rootStyle={styles.empty} />,
  };
  return (
    <>
      <List
        data={orders}
        getItemType={(order) => (order.is_pending ? 'cancelled' : 'trade')}
        renderItem={({ item }) => <HistoryOrderListItem item={item} onShare={share} />}
        maintainVisibleContentPosition={{ disabled: true }}
        contentContainerStyle={styles.content}
        onRefresh={refresh}
        refreshing={false}
        ListHeaderComponent={
          <>
            <OriginFilter value={origin} onChange={setOrigin} />
            <PeriodChips current={query.period} disabled={areChipsLocked} onChoose={choose} />
            {query.period === CUSTOM && <CustomRange picked={picked} onPick={pick} />}
            <BalanceWidget
              variant="order"
              style={styles.card}
              WithProfit={<ProfitLoss disclaimer PL={state === 'ready' ? (data?.profit ?? 0) : undefined} />}
            />
          </>
        }
        ListEmptyComponent={placeholders[state]}
      />
      <ShareBottomSheet data={shared} onClose={() => setShared(undefined)} />
    </>
  );
};

const CHIP_COOLDOWN_MS = 1000;

/** Long periods are expensive for the server, so the chips are locked until a second after the reply. */
const useChipLock = (query: HistoryQuery, state: string) => {
  const [cooled, setCooled] = useState<HistoryQuery>();
  const isCoolingDown = query.cause === 'chip' && state === 'ready';
  useTimeout(() => setCooled(query), isCoolingDown ? CHIP_COOLDOWN_MS : null, query);
  return query.cause === 'chip' && state !== 'failed' && cooled !== query;
};
