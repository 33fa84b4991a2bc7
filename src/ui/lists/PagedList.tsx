import type { FlashListProps, FlashListRef } from '@shopify/flash-list';
import { useRef, useState, type ReactElement, type Ref } from 'react';
import { RefreshControl, View } from 'react-native';
import { List } from './List';
import { BaseLoader } from '../states/BaseLoader';
import { LoadFailed } from '../states/LoadFailed';
import { LoadingPlaceholder, LoadingPlaceholderContainer } from '../states/LoadingPlaceholder';
import { NotLoaded } from '../states/NotLoaded';
import { createUseStyles } from '../styles';
import { theme } from '../theme';

type OwnedProp =
  | 'data'
  | 'ListEmptyComponent'
  | 'ListFooterComponent'
  | 'ListHeaderComponent'
  | 'onEndReached'
  | 'onRefresh'
  | 'refreshControl'
  | 'refreshing';

interface PagedListProps<Item> extends Omit<FlashListProps<Item>, OwnedProp> {
  /** The result of `usePagedList`. To group or filter the rows: `{ ...list, items: rows }`. */
  list: {
    items: readonly Item[];
    state: 'idle' | 'loading' | 'ready' | 'failed';
    isStalled?: boolean;
    more: () => void;
    retry: () => void;
    reload: () => void;
  };
  /** Scrolls with the rows, and shows in every state. */
  header?: ReactElement;
  /** Shown while the first page loads; grey rows by default. */
  skeleton?: ReactElement;
  empty: ReactElement;
  ref?: Ref<FlashListRef<Item>>;
}

/** An endless list with pull to refresh and its loading, empty and failed states. */
export const PagedList = <Item,>(props: PagedListProps<Item>) => {
  const { list, header, skeleton, empty, contentContainerStyle, onScroll, ...flashList } = props;
  const { items, state } = list;
  const styles = useStyles();
  const hasRows = items.length > 0;

  // Stays true after a failed refresh, so that the retry shows at the top, where the user is.
  const [isPulled, setPulled] = useState(false);
  if (isPulled && state === 'ready') setPulled(false);
  const refresh = () => {
    list.reload();
    setPulled(true);
  };

  // FlashList reports the end again whenever `data` changes: after a page that failed or was empty, only the
  // user's scrolling may ask for more.
  const awaitsScroll = state === 'failed' || !!list.isStalled;
  const hasScrolled = useRef(false);
  const loadMore = () => {
    if (!hasRows || (awaitsScroll && !hasScrolled.current)) return;
    hasScrolled.current = false;
    list.more();
  };

  const retry = (
    <View style={styles.status}>
      <NotLoaded onRetry={list.retry} />
    </View>
  );
  const placeholders = {
    idle: null,
    loading: skeleton ?? (
      <LoadingPlaceholderContainer>
        <LoadingPlaceholder loopingCounts={6} style={styles.skeletonRow} />
      </LoadingPlaceholderContainer>
    ),
    failed: <LoadFailed onRetry={list.retry} />,
    ready: empty,
  };
  const footers = {
    idle: null,
    loading: (
      <View style={styles.status}>
        <BaseLoader size="small" />
      </View>
    ),
    failed: retry,
    ready: null,
  };
  return (
    <List
      keyboardShouldPersistTaps="handled"
      maintainVisibleContentPosition={{ disabled: true }}
      {...flashList}
      data={items}
      contentContainerStyle={[styles.content, styles.margins, contentContainerStyle]}
      ListHeaderComponent={
        <>
          {header}
          {hasRows && isPulled && state === 'failed' && retry}
        </>
      }
      ListEmptyComponent={placeholders[state]}
      ListFooterComponent={hasRows && !isPulled ? footers[state] : null}
      onEndReached={loadMore}
      onScroll={(event) => {
        hasScrolled.current = awaitsScroll;
        onScroll?.(event);
      }}
      refreshControl={
        <RefreshControl
          refreshing={isPulled && state === 'loading'}
          onRefresh={refresh}
          colors={[theme.mainColor]}
          tintColor={theme.mainColor}
        />
      }
    />
  );
};

const useStyles = createUseStyles(({ wp }) => ({
  content: { paddingBottom: wp(48) },
  margins: { paddingHorizontal: wp(20) },
  status: { height: wp(56), justifyContent: 'center' },
  skeletonRow: { width: '100%', height: wp(64), marginTop: wp(12) },
}));
