import type { FlashListProps } from '@shopify/flash-list';
import { type ReactElement, useEffect, useState } from 'react';
import { type StyleProp, StyleSheet, useWindowDimensions, View, type ViewStyle } from 'react-native';

import type { Identified, RowId } from '#/core/mergePage';
import { ownFarmCheck } from '#/core/requests/ownFarmCheck';
import { isBrowser } from '#/platform/device';
import { ProgressIndicator } from '#/ui/buttons/ProgressIndicator';
import { AppText } from '#/ui/core/AppText';
import { palette } from '#/ui/core/palette';
import { TouchArea } from '#/ui/core/TouchArea';
import { useScrollDirection } from '#/ui/core/useScrollDirection';
import { LoadFailure, TryAgainButton } from './LoadFailure';
import { NoRecordsView } from './NoRecordsView';
import { RefreshControl } from './RefreshControl';
import { useOnScreenFocus } from '#/core/hooks/useOnScreenFocus';
import { RowList } from './RowList';
import { closeSwipedRow } from './SwipeMotion';
import { type RowElement, SteadyRow } from './SteadyRow';

/** `usePagedList` gives all of it; a list that comes whole may leave out what it can't do. */
export type ShownList<Row> = {
  rows: readonly Row[];
  isLoading: boolean;
  isLoadingMore?: boolean;
  isRefreshing?: boolean;
  hasMore?: boolean;
  hasFailed?: boolean;
  isRefused?: boolean;
  endThreshold?: number;
  refresh?: () => void;
  reload?: () => void;
  reloadIfStale?: () => unknown;
  more?: () => void;
  look?: (ids: readonly RowId[]) => void;
};

type PagedListProps<Row extends Identified> = {
  list: ShownList<Row>;
  /**
   * A row is drawn again only when one of its props changes. The list uses its views again for other records, so a
   * row with state of its own needs the record's id as its `key`.
   */
  renderRow: (row: Row, index: number) => ReactElement | null;
  /** Why there are no rows. */
  empty: string;
  /** `true` shows the hint at the "+" button, a text takes its place. */
  emptyInfo?: boolean | string;
  /** The text in the list's place when the server refuses it. False where an alert says so: then the rows stay. */
  refused?: string | false;
  /** Scrolls above the rows, and takes the place of the empty view. */
  header?: ReactElement | false | null;
  /** On a tablet rows stand in two columns, unless their order must be seen. */
  oneColumn?: boolean;
  contentStyle?: StyleProp<ViewStyle>;
  /** The next page also comes by a button below the last row. */
  moreTitle?: string;
};

/** The records of a screen, from the first spinner to the last page. */
export function PagedList<Row extends Identified>({
  list,
  renderRow,
  empty,
  emptyInfo = false,
  refused = "You don't have permission to see this list",
  header,
  oneColumn = false,
  contentStyle,
  moreTitle,
}: PagedListProps<Row>) {
  const window = useWindowDimensions();
  const { rows, more } = list;
  const ask = list.refresh ?? list.reload;
  const refresh =
    ask &&
    (() => {
      // The server may have changed to another farm, so the next request checks that first.
      ownFarmCheck.invalidate();
      ask();
    });

  // Reloads when the user returns to the screen, if the last load failed or the records may have changed since.
  useOnScreenFocus(list.reloadIfStale);

  // A screen may filter out all rows of a page. `onEndReached` needs a row, so the next page is asked for here.
  const hasFailed = Boolean(list.hasFailed || list.isRefused);
  const needsMore = !rows.length && Boolean(list.hasMore) && !hasFailed;
  useEffect(() => {
    if (needsMore) more?.();
  }, [needsMore, rows, more]);

  if (list.isRefused && refused) return <NoRecordsView showInfo={false} title={refused} />;
  if (needsMore || (list.isLoading && !rows.length)) return <ProgressIndicator />;

  const emptyView = hasFailed ? (
    <LoadFailure what="The list" onRetry={refresh} />
  ) : (
    <NoRecordsView
      info={typeof emptyInfo === 'string' ? emptyInfo : undefined}
      showInfo={Boolean(emptyInfo)}
      title={empty}
    />
  );

  return (
    <View style={styles.space}>
      <Rows
        contentContainerStyle={[styles.content, contentStyle]}
        data={rows}
        keyboardDismissMode={isBrowser ? 'none' : 'on-drag'}
        keyboardShouldPersistTaps="handled"
        keyExtractor={({ id }) => String(id)}
        ListEmptyComponent={
          header && !hasFailed ? null : (
            <View style={{ height: Math.max(200, window.height * 0.4) }}>{emptyView}</View>
          )
        }
        ListFooterComponent={
          <View style={(rows.length > 0 || header) && styles.end}>
            {list.isLoadingMore && <ProgressIndicator size="small" />}
            {!!moreTitle && rows.length > 0 && list.hasMore && !list.isLoadingMore && !hasFailed && (
              <TouchArea style={styles.more} onPress={list.more}>
                <AppText style={styles.moreText}>{moreTitle}</AppText>
              </TouchArea>
            )}
            {rows.length > 0 && hasFailed && list.hasMore && <TryAgainButton onPress={list.more} />}
          </View>
        }
        ListHeaderComponent={header || null}
        refreshControl={
          refresh && <RefreshControl refreshing={list.isRefreshing ?? false} onRefresh={refresh} />
        }
        numColumns={window.width >= 800 && !oneColumn ? 2 : 1}
        renderItem={({ item, index }) => <SteadyRow row={renderRow(item, index) as RowElement} />}
        onEndReached={list.more}
        onViewableItemsChanged={({ viewableItems }) => list.look?.(viewableItems.map(({ item }) => item.id))}
        onEndReachedThreshold={list.endThreshold}
      />
    </View>
  );
}

/**
 * Knows how far the user has scrolled. A new search or order empties the list first, so that a new one of these
 * begins at the top.
 */
function Rows<Row>(props: FlashListProps<Row>) {
  // New rows above the one in view don't move it, unless the user is at the top of the list.
  const [isAtTop, setAtTop] = useState(true);
  const followScroll = useScrollDirection();
  return (
    <RowList
      {...props}
      maintainVisibleContentPosition={{ disabled: isAtTop }}
      {...followScroll}
      onScroll={(event) => {
        setAtTop(event.nativeEvent.contentOffset.y < 20);
        followScroll.onScroll(event);
        closeSwipedRow();
      }}
    />
  );
}

const styles = StyleSheet.create({
  space: { flex: 1 },
  content: { paddingTop: 10 },
  // The last record, and the button below it, stay clear of what floats over the foot of the screen.
  end: { minHeight: 90, paddingBottom: 60 },
  more: { alignItems: 'center', justifyContent: 'center', minHeight: 48 },
  moreText: { fontSize: 16, color: palette.primary },
});
