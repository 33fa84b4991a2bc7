import type { FlashListRef } from '@shopify/flash-list';
import { useEffect, useRef, useState } from 'react';
import { View } from 'react-native';
import type { FilterOption } from '@/model/filter';
import type { TicketListItem } from '@/model/tickets';
import { timeText } from '@/pure/dates';
import { joinTexts } from '@/pure/texts';
import { getMyTicket } from '@/services/api/support';
import { useLoad, useOnFocus } from '@/services/hooks';
import { navigate } from '@/services/navigation';
import { Button } from '@/ui/buttons/Button';
import { Card } from '@/ui/Card';
import { Icon } from '@/ui/Icon';
import { Label } from '@/ui/Label';
import { PageBar } from '@/ui/page/Page';
import { PagedList } from '@/ui/lists/PagedList';
import { Pill } from '@/ui/Pill';
import { Pressable } from '@/ui/Pressable';
import { SearchInputText } from '@/ui/fields/SearchInputText';
import { LoadingPlaceholder, LoadingPlaceholderContainer } from '@/ui/states/LoadingPlaceholder';
import { NoResultContent } from '@/ui/states/NoResultContent';
import { createUseStyles } from '@/ui/styles';
import { theme } from '@/ui/theme';
import { CLOSED, STATUSES } from './tickets';

const OPTIONS: FilterOption[] = STATUSES.map(({ name, value }) => ({ name, code: name, value }));

const TicketPage = () => {
  const styles = useStyles();
  const { state, data, reload } = useLoad(getMyTicket);
  const [search, setSearch] = useState('');
  const [chosen, setChosen] = useState(OPTIONS);
  const [isFiltered, setFiltered] = useState(false);

  /** Shows all tickets again, while the filter page keeps the last choice. */
  const showAll = () => {
    setFiltered(false);
    reload();
  };

  // On return from any page but the filter, a ticket may have changed.
  const isAtFilter = useRef(false);
  useOnFocus((isReturn) => {
    if (isReturn && !isAtFilter.current) showAll();
    isAtFilter.current = false;
  });

  // Otherwise the reloaded list would still be scrolled down, past the ticket that has just changed.
  const list = useRef<FlashListRef<TicketListItem>>(null);
  useEffect(() => {
    if (state === 'loading') list.current?.scrollToOffset({ offset: 0, animated: false });
  }, [state]);

  const openFilter = () => {
    isAtFilter.current = true;
    navigate('filterTiket', {
      listData: [{ title: 'Status Tiket', data: OPTIONS }],
      flexDirection: 'column',
      multipleSelect: true,
      initialMultipleSelect: chosen,
      callback: (options) => {
        setChosen(options);
        setFiltered(options.length > 0);
        reload();
      },
    });
  };

  const matches = ({ subject, status_id }: TicketListItem) =>
    (subject ?? '').toUpperCase().includes(search.toUpperCase()) &&
    (!isFiltered || chosen.some(({ value }) => value === Number(status_id)));
  const items = state === 'loading' ? [] : (data ?? []).filter(matches);

  return (
    <View style={styles.page}>
      <View style={styles.tools}>
        <SearchInputText
          placeholder="Cari Tiket Anda..."
          value={search}
          onChangeText={setSearch}
          removeInput
          onRemove={() => setSearch('')}
          rootStyle={styles.search}
        />
        <Pressable role="button" onPress={openFilter} style={styles.filter}>
          <Icon name="funnel" size={16} color={theme.white} filled={isFiltered} />
          <Label medium color="white">
            Filter
          </Label>
        </Pressable>
      </View>
      <PagedList
        ref={list}
        list={{ items, state, more: () => {}, retry: reload, reload: showAll }}
        renderItem={renderTicket}
        skeleton={
          <LoadingPlaceholderContainer>
            <LoadingPlaceholder loopingCounts={5} style={styles.skeleton} />
          </LoadingPlaceholderContainer>
        }
        empty={
          <NoResultContent
            image="noTickets"
            title="Belum Ada Tiket"
            subTitle="Silakan klik tombol Buat Tiket Baru untuk menghubungi Support Center QIVA."
            alone
          />
        }
      />
      <PageBar>
        <Button label="Buat Tiket Baru" onPress={() => navigate('CreateTicket')} />
      </PageBar>
    </View>
  );
};

const renderTicket = ({ item }: { item: TicketListItem }) => <TiketCard ticket={item} />;

const TiketCard = ({ ticket }: { ticket: TicketListItem }) => {
  const styles = useStyles();
  const { id, department_name, updated_date, status_id, subject, ticket_no } = ticket;
  const status = STATUSES.find(({ value }) => value === Number(status_id)) ?? CLOSED;
  return (
    <Pressable role="button" onPress={() => navigate('DetailTiket', { id })} style={styles.ticket}>
      <Card style={styles.card}>
        <View style={styles.header}>
          <View style={styles.title}>
            <Label bold color="dark1">
              {department_name}
            </Label>
            <Label size={10} color="textGrey">
              {timeText(updated_date)}
            </Label>
          </View>
          <Pill label={status.name} color={status.color} />
        </View>
        <Label>{joinTexts(' ', subject, ticket_no && `#${ticket_no}`)}</Label>
      </Card>
    </Pressable>
  );
};

const useStyles = createUseStyles(({ wp }) => ({
  page: { flex: 1, backgroundColor: theme.lightGrey1 },
  tools: {
    flexDirection: 'row',
    gap: wp(12),
    paddingHorizontal: wp(20),
    paddingBottom: wp(12),
    backgroundColor: theme.dark1,
  },
  search: { flex: 1, width: 'auto', height: wp(44) },
  filter: { flexDirection: 'row', alignItems: 'center', gap: wp(6) },
  skeleton: { width: '100%', height: wp(96), marginTop: wp(12) },
  ticket: { marginTop: wp(12) },
  card: { gap: wp(10), padding: wp(15) },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: wp(10),
    paddingBottom: wp(10),
    borderBottomWidth: 1,
    borderBottomColor: theme.lineOuter,
  },
  title: { flex: 1 },
}));

export default TicketPage;
