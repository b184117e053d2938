import type { ReactElement, ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { ProgressIndicator } from '#/ui/buttons/ProgressIndicator';
import { palette } from '#/ui/core/palette';
import { useInsets } from '#/ui/core/useInsets';
import { ChoiceList, type ChoiceListProps } from '#/ui/lists/ChoiceList';
import { ListSearch } from '#/ui/lists/ListSearch';
import { LoadFailure } from '#/ui/lists/LoadFailure';
import { NoRecordsView } from '#/ui/lists/NoRecordsView';
import type { ShownList } from '#/ui/lists/PagedList';
import { type SearchRule, useListSearch } from './useListSearch';

/** `useCachedList` gives all of it. */
export type PickerRows<Row> = Pick<ShownList<Row>, 'rows'> &
  Partial<Pick<ShownList<Row>, 'isLoading' | 'hasFailed' | 'isRefused' | 'reload'>>;

export type PickerPanelProps<Row> = PickerRows<Row> &
  Pick<ChoiceListProps<Row>, 'label' | 'onPick' | 'mark' | 'frame'> & {
    /** A whole screen, or what a sheet holds. */
    as: 'screen' | 'sheet';
    /** A `Header` or a `SheetHeader`, unless the owner draws one above. */
    header?: ReactElement;
    isChosen?: (row: Row) => boolean;
    /** By default it searches the labels, whatever their case. */
    search?: Partial<SearchRule<Row>> | false;
    empty?: string;
    /** `true` shows the hint at the "+" button, as it does by default with `children`; a text takes its place. */
    emptyInfo?: boolean | string;
    /** Stands below the list while there is one, such as the button that takes the choice. */
    foot?: ReactNode;
    /** Lies over the list once it is loaded, such as the button that adds a record, with its dialog. */
    children?: ReactNode;
  };

/** Lets the user choose among records: the search, the list and what stands around it. */
export function PickerPanel<Row>({
  as,
  header,
  rows,
  label,
  isLoading = false,
  hasFailed = false,
  isRefused = false,
  reload,
  isChosen = () => false,
  onPick,
  mark,
  frame,
  search = {},
  empty = 'There are no data available',
  foot,
  children,
  emptyInfo = Boolean(children),
}: PickerPanelProps<Row>) {
  const insets = useInsets();
  const { found, ...searching } = useListSearch(rows, { texts: label, ...search });
  const isScreen = as === 'screen';

  return (
    <View style={[styles.panel, isScreen ? styles.screen : styles.sheet]}>
      {header}
      {search !== false && (
        <ListSearch
          editable={!isLoading}
          ground={isScreen ? 'green' : 'white'}
          onCancel={searching.cancel}
          onChangeText={searching.search}
        />
      )}
      {isLoading ? (
        <ProgressIndicator />
      ) : (
        <View style={styles.body}>
          {found.length ? (
            <ChoiceList
              contentStyle={{ paddingBottom: (children ? 90 : 16) + (foot ? 0 : insets.bottom) }}
              frame={frame}
              isChosen={isChosen}
              label={label}
              mark={mark}
              rows={found}
              search={searching.text}
              onPick={onPick}
            />
          ) : !rows.length && (hasFailed || isRefused) ? (
            <LoadFailure empty={empty} what="The list" onRetry={reload} />
          ) : (
            <NoRecordsView
              info={typeof emptyInfo === 'string' ? emptyInfo : undefined}
              showInfo={Boolean(emptyInfo)}
              title={empty}
            />
          )}
          {Boolean(foot) && rows.length > 0 && (
            <View style={[styles.foot, { paddingBottom: 12 + insets.bottom }]}>{foot}</View>
          )}
          {children}
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  panel: { flex: 1 },
  screen: { backgroundColor: '#f6f6f6' },
  sheet: { backgroundColor: palette.white },
  body: { flex: 1 },
  foot: { paddingHorizontal: 16, paddingTop: 12 },
});
