import { useState } from 'react';
import { resetOrders, useOrderStore } from '@/services/live';
import { List } from '@/ui/List';
import { NoTransaction } from '@/ui/states/NoTransaction';
import { OrdersLoading, useListStyles } from './listParts';
import { ALL_ORIGINS, OriginFilter } from './OriginFilter';
import { PendingOrderListItem } from './PendingOrderListItem';
import { BalanceWidget, ProfitLoss } from './shared/BalanceWidget';
import { OpenOrderListItem } from './shared/OpenOrderListItem';
import { useExpanded } from './shared/useExpanded';

/** The open positions or the pending orders, under the account's balance. */
export const LiveOrders = ({ type }: { type: 'open' | 'pending' }) => {
  const styles = useListStyles();
  const [origin, setOrigin] = useState(ALL_ORIGINS);
  const [expanded, toggle] = useExpanded();
  const filterOf = (reason: string) => ({ type, reason: reason === ALL_ORIGINS ? undefined : reason });
  const list = useOrderStore(filterOf(origin));
  const Item = type === 'open' ? OpenOrderListItem : PendingOrderListItem;

  const chooseOrigin = (chosen: string) => {
    resetOrders(filterOf(chosen));
    setOrigin(chosen);
  };
  return (
    <List
      data={list?.orders}
      keyExtractor={({ ticket }) => String(ticket)}
      renderItem={({ item }) => (
        <Item item={item} isExpanded={expanded.includes(item.ticket)} onToggle={toggle} />
      )}
      maintainVisibleContentPosition={{ disabled: true }}
      contentContainerStyle={styles.content}
      // The next poll is at most a second away.
      onRefresh={() => {}}
      refreshing={false}
      ListHeaderComponent={
        <>
          <OriginFilter value={origin} onChange={chooseOrigin} />
          <BalanceWidget
            variant="order"
            style={styles.card}
            WithProfit={type === 'open' && <ProfitLoss PL={list?.PL} />}
          />
        </>
      }
      ListEmptyComponent={list ? <NoTransaction type={type} /> : <OrdersLoading />}
    />
  );
};
