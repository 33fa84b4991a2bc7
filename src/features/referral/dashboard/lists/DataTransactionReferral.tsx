import { useState } from 'react';
import { View } from 'react-native';
import type { Id } from '@/model/api';
import type { ReferralTrade } from '@/model/partners';
import { DAY, dayjs, timeText } from '@/pure/dates';
import { toDisplay } from '@/pure/money';
import { getTradeHistoryAccount, getTradeReferralSummary } from '@/services/api/partners';
import { useLoad, usePagedList } from '@/services/hooks';
import { useParams } from '@/services/navigation';
import { LoadingPlaceholder, LoadingPlaceholderContainer } from '@/ui/states/LoadingPlaceholder';
import { NotLoaded } from '@/ui/states/NotLoaded';
import { createUseStyles } from '@/ui/styles';
import { theme } from '@/ui/theme';
import { profitText } from '../parts/format';
import { NothingChosen } from '@/ui/states/NothingChosen';
import { Column, Columns, Panel, Total } from '../parts/Panel';
import { DateRange } from './controls';
import { ReferralList } from './ReferralList';

const today = () => ({ start_date: dayjs().format(DAY), end_date: dayjs().format(DAY) });

/** The equity and the trades of a client who agreed to show them. */
export default function DataTransactionReferral() {
  const { account } = useParams<'dataTransactionReferral'>();
  return account ? <Trades account={account} /> : <NothingChosen />;
}

const Trades = ({ account }: { account: Id }) => {
  const styles = useStyles();
  const [initial] = useState(today);
  const [dates, setDates] = useState(initial);
  const [applied, setApplied] = useState<typeof dates>();
  const summary = useLoad(getTradeReferralSummary, { account });
  const query = { ...(applied ?? initial), account };
  const list = usePagedList(getTradeHistoryAccount, query, { omitFirstPage: !applied });

  const apply = () => {
    setApplied(dates);
    list.reload();
  };
  const retry = () => {
    list.retry();
    if (summary.state === 'failed') summary.reload();
  };

  const equity = summary.data?.equity ?? undefined;
  return (
    <View style={styles.page}>
      <View style={styles.band}>
        <Column label="Data Transaksi" value={summary.data?.client_name} />
      </View>
      <ReferralList
        list={{ ...list, retry }}
        header={
          <>
            <DateRange dates={dates} onChange={setDates} onApply={apply} />
            <Total label="Equity">
              {summary.state === 'loading' ? (
                <LoadingPlaceholderContainer style={styles.equity}>
                  <LoadingPlaceholder style={styles.equity} />
                </LoadingPlaceholderContainer>
              ) : equity === undefined ? (
                '-'
              ) : (
                toDisplay(equity, '$ ')
              )}
            </Total>
            {summary.state === 'failed' && list.state !== 'failed' && <NotLoaded onRetry={summary.reload} />}
          </>
        }
        empty={{ title: 'Belum ada data transaksi', desc: 'Saat ini Klien Anda belum melakukan transaksi' }}
        renderRow={(item) => <ReferralTransactionItem item={item} />}
      />
    </View>
  );
};

const ReferralTransactionItem = ({ item }: { item: ReferralTrade }) => {
  const operation = item.cmd_name ?? '';
  const isTrade = /^(buy|sell)$/i.test(operation);
  return (
    <Panel title={operation.charAt(0) + operation.slice(1).toLowerCase()}>
      {isTrade && (
        <Columns>
          <Column label="Symbol" value={item.symbol} />
          <Column label="Volume" value={item.lot} />
        </Columns>
      )}
      <Columns>
        <Column label="Open Time" value={timeText(item.open_time)} />
      </Columns>
      {isTrade && (
        <>
          <Columns>
            <Column label="Close Time" value={timeText(item.close_time)} />
          </Columns>
          <Columns>
            <Column label="Open Price" value={item.open_price} />
            <Column label="Close Price" value={item.close_price} />
          </Columns>
        </>
      )}
      <Columns>
        <Column label="P/L" value={profitText(item.pl)} color={item.pl < 0 ? 'red1' : 'blue1'} />
      </Columns>
    </Panel>
  );
};

const useStyles = createUseStyles(({ wp }) => ({
  page: { flex: 1, backgroundColor: theme.lightGrey1 },
  band: {
    flexDirection: 'row',
    paddingVertical: wp(10),
    paddingHorizontal: wp(20),
    backgroundColor: theme.white,
  },
  equity: { width: wp(90), height: wp(18) },
}));
