import { useState } from 'react';
import { View } from 'react-native';
import type { Id } from '@/model/api';
import type { NotificationGroups, NotificationListItem } from '@/model/notifications';
import { joinTexts } from '@/pure/texts';
import { getNotifications } from '@/services/api/notifications';
import { usePagedList, useReloadOnMessage } from '@/services/hooks';
import { navigate } from '@/services/navigation';
import { Label } from '@/ui/Label';
import { PagedList } from '@/ui/lists/PagedList';
import { Pressable } from '@/ui/Pressable';
import { LoadingPlaceholder, LoadingPlaceholderContainer } from '@/ui/states/LoadingPlaceholder';
import { NoTransaction } from '@/ui/states/NoTransaction';
import { createUseStyles } from '@/ui/styles';
import { theme } from '@/ui/theme';
import { SubjectIcon } from './SubjectIcon';

/** A group's heading, or a notification. */
type Row = string | NotificationListItem;

const HEADINGS: Partial<Record<string, string>> = { today: 'Hari Ini', yesterday: 'Kemarin' };

const toRows = (groups: NotificationGroups): Row[] => {
  if ([groups.today, groups.yesterday, groups.older].every((items) => items?.length === 0)) return [];
  return Object.entries(groups).flatMap(([key, items]) =>
    key !== 'type' && Array.isArray(items) && items.length > 0
      ? [HEADINGS[key] ?? 'Lebih Lama', ...items]
      : [],
  );
};

/** One tab of the inbox. Only its older notifications come in pages. */
export const NotificationScreen = ({ isCase }: { isCase: 'account' | 'transaction' | 'update' }) => {
  const styles = useStyles();
  const list = usePagedList(
    getNotifications,
    { type: isCase },
    { select: ({ data }) => ({ items: data?.older, total: data?.older_info?.totalCount }) },
  );
  useReloadOnMessage(list);
  const [opened, setOpened] = useState<Id[]>([]);

  const groups = list.firstReply?.data;
  const rows = toRows({ ...groups, older: list.items }).map((row) =>
    typeof row !== 'string' && opened.includes(row.id) ? { ...row, is_open: 1 } : row,
  );
  const open = (item: NotificationListItem) =>
    navigate('NotificationDetail', {
      id: item.id,
      dataNotifDetail: item,
      onOpen: () => setOpened((ids) => [...ids, item.id]),
    });

  return (
    <PagedList
      list={{ ...list, items: rows }}
      getItemType={(row) => typeof row}
      renderItem={({ item }) =>
        typeof item === 'string' ? (
          <Label role="heading" bold color="dark1" style={styles.heading}>
            {item}
          </Label>
        ) : (
          <NotifItem item={item} onPress={open} />
        )
      }
      skeleton={<NotificationLoading />}
      empty={<NoTransaction type="notification" alone />}
    />
  );
};

interface NotifItemProps {
  item: NotificationListItem;
  onPress: (item: NotificationListItem) => void;
}

const NotifItem = ({ item, onPress }: NotifItemProps) => {
  const styles = useStyles();
  const { subject, created_date } = item;
  const isRead = item.is_open === 1;
  return (
    <Pressable
      role="button"
      aria-label={joinTexts(', ', subject, created_date, !isRead && 'belum dibaca')}
      onPress={() => onPress(item)}
      style={[styles.row, isRead ? styles.read : styles.unread]}
    >
      <SubjectIcon subject={subject} isRead={isRead} />
      <View style={styles.texts}>
        <Label size={10} color="textGrey">
          {created_date}
        </Label>
        <Label medium={!isRead} color="dark1" tight numberOfLines={1}>
          {subject}
        </Label>
      </View>
    </Pressable>
  );
};

const NotificationLoading = () => {
  const styles = useStyles();
  const cards = Array.from({ length: 5 }, (_, index) => (
    <View key={index} style={[styles.row, styles.blank]}>
      <LoadingPlaceholder style={styles.circle} />
      <View style={styles.texts}>
        <LoadingPlaceholder loopingCounts={2} style={styles.bar} styleLoop={[styles.shortBar]} />
      </View>
    </View>
  ));
  return (
    <LoadingPlaceholderContainer>
      {[0, 1].map((group) => (
        <View key={group}>
          <LoadingPlaceholder style={[styles.bar, styles.shortBar, styles.heading]} />
          {cards}
        </View>
      ))}
    </LoadingPlaceholderContainer>
  );
};

const useStyles = createUseStyles(({ wp }) => ({
  heading: { marginTop: wp(18) },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: wp(12),
    marginTop: wp(8),
    padding: wp(12),
    borderWidth: 1,
    borderColor: 'transparent',
    borderRadius: wp(8),
  },
  read: { backgroundColor: theme.noRedeem },
  unread: { backgroundColor: theme.white, borderColor: theme.mainColor },
  blank: { backgroundColor: theme.white },
  texts: { flex: 1, gap: wp(2) },
  circle: { width: wp(36), height: wp(36), marginTop: 0, borderRadius: wp(18) },
  bar: { width: '100%', height: wp(12), marginTop: wp(3) },
  shortBar: { width: wp(90) },
}));
