import { useState } from 'react';
import { type OrderFilter, useOrder, useOrderStore, useOrderTickets } from '@/services/live';
import { List } from '@/ui/lists/List';
import { NoTransaction } from '@/ui/states/NoTransaction';
import type { OrderItemProps } from './LiveOrderCard';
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
  const filter = filterOf(type, origin);
  const tickets = useOrderTickets(filter);

  return (
    <List
      data={tickets}
      keyExtractor={(ticket) => ticket}
      renderItem={({ item }) => (
        <Row filter={filter} ticket={item} isExpanded={expanded.includes(Number(item))} onToggle={toggle} />
      )}
      maintainVisibleContentPosition={{ disabled: true }}
      contentContainerStyle={styles.content}
      // The next poll is at most a second away.
      onRefresh={() => {}}
      refreshing={false}
      ListHeaderComponent={
        <>
          <OriginFilter value={origin} onChange={setOrigin} />
          <BalanceWidget
            variant="order"
            style={styles.card}
            WithProfit={type === 'open' && <Total filter={filter} />}
          />
        </>
      }
      ListEmptyComponent={
        tickets ? <NoTransaction type={type} rootStyle={styles.empty} /> : <OrdersLoading />
      }
    />
  );
};

const filterOf = (type: OrderFilter['type'], origin: string): OrderFilter => ({
  type,
  reason: origin === ALL_ORIGINS ? undefined : origin,
});

const Row = ({
  filter,
  ticket,
  ...card
}: Omit<OrderItemProps, 'item'> & { filter: OrderFilter; ticket: string }) => {
  const order = useOrder(filter, ticket);
  const Item = filter.type === 'open' ? OpenOrderListItem : PendingOrderListItem;
  return order && <Item {...card} item={order} />;
};

const Total = ({ filter }: { filter: OrderFilter }) => <ProfitLoss PL={useOrderStore(filter)?.PL} />;
