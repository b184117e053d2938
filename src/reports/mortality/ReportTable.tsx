/*
 * Draws a list of rows with ids as a table, from a description of its columns. Each column
 * supplies its heading, the text of a cell and, if wanted, an action, and Cell turns these into
 * plain text or a link. The headings stay while the space holds either the rows or one of three
 * overlays: a spinner, a notice that there is nothing, or a failure with a retry. The choice
 * depends on isLoading first and on rows second, where null is a failure and an empty list is not.
 */
import { ScrollView, StyleSheet, View } from 'react-native';

import { AppText } from '#/ui/core/AppText';
import { palette } from '#/ui/core/palette';
import { ThemeConstants } from '#/ui/core/ThemeConstants';
import { TouchArea } from '#/ui/core/TouchArea';
import { ProgressIndicator } from '#/ui/buttons/ProgressIndicator';
import { LoadFailure } from '#/ui/lists/LoadFailure';
import { NoRecordsView } from '#/ui/lists/NoRecordsView';
import { RowList } from '#/ui/lists/RowList';

export type ReportColumn<Row> = {
  /**
   * Also the React key of the heading and of its cells, so no two columns of a table may share a
   * title.
   */
  title: string;
  /** Nothing shows as "--". */
  text: (row: Row) => string | number | null | undefined;
  /** What a press on the text opens; null where there is nothing to open. */
  open?: (row: Row) => (() => void) | null;
};

export type ReportTableProps<Row> = {
  columns: readonly ReportColumn<Row>[];
  /** Null when they couldn't be loaded. */
  rows: readonly Row[] | null;
  /**
   * Goes before rows: while it is true, neither earlier rows nor a failure show.
   */
  isLoading: boolean;
  reload: () => void;
};

const empty = 'No report found!';

/** Rows under their headings. It fills its space, and scrolls sideways where the columns need more. */
export function ReportTable<Row extends { id: number }>({
  columns,
  rows,
  isLoading,
  reload,
}: ReportTableProps<Row>) {
  // The overlay lies outside the sideways scroll, so it keeps its place while the headings move.
  // It lets touches through while loading or empty, so that the headings can still be scrolled;
  // after a failure it takes them, for the sake of the retry.
  return (
    <View style={styles.space}>
      <ScrollView horizontal contentContainerStyle={styles.table}>
        <View style={[styles.space, { minWidth: columns.length * cellWidth }]}>
          <View style={[styles.row, styles.heading]}>
            {columns.map(({ title }) => (
              <View key={title} style={styles.cell}>
                <AppText fontType={ThemeConstants.SF_PRO_DISPLAY_BOLD} style={styles.text}>
                  {title}
                </AppText>
              </View>
            ))}
          </View>
          {!isLoading && !!rows?.length && (
            <RowList
              data={rows}
              keyExtractor={({ id }) => String(id)}
              renderItem={({ item }) => (
                <View style={styles.row}>
                  {columns.map((column) => (
                    <Cell key={column.title} open={column.open?.(item)} text={column.text(item)} />
                  ))}
                </View>
              )}
            />
          )}
        </View>
      </ScrollView>
      {(isLoading || !rows?.length) && (
        <View pointerEvents={rows || isLoading ? 'none' : 'auto'} style={StyleSheet.absoluteFill}>
          {isLoading ? (
            <ProgressIndicator />
          ) : rows ? (
            <NoRecordsView showInfo={false} title={empty} />
          ) : (
            <LoadFailure empty={empty} what="The report" onRetry={reload} />
          )}
        </View>
      )}
    </View>
  );
}

type CellProps = { text: string | number | null | undefined; open?: (() => void) | null };

function Cell({ text, open }: CellProps) {
  // Null, undefined, an empty text and 0 all show as the two dashes.
  const shown = (
    <AppText numberOfLines={2} style={[styles.text, !!open && styles.link]}>
      {text || '--'}
    </AppText>
  );
  // Only a cell with something to open is a touch area and a link to screen readers; the underline
  // follows the same condition.
  return open ? (
    <TouchArea role="link" style={styles.cell} onPress={open}>
      {shown}
    </TouchArea>
  ) : (
    <View style={styles.cell}>{shown}</View>
  );
}

/**
 * Serves both as the basis of a cell and as the least width for each column, so five columns
 * scroll sideways on anything narrower than 580.
 */
const cellWidth = 116;

/**
 * Cells grow evenly from the same basis in the heading and in the rows, which keeps the columns in
 * line.
 */
const styles = StyleSheet.create({
  space: { flex: 1 },
  table: { flexGrow: 1 },
  row: {
    flexDirection: 'row',
    minHeight: 44,
    borderBottomWidth: 1,
    borderBottomColor: palette.ground,
  },
  heading: { backgroundColor: palette.ground },
  cell: {
    flexGrow: 1,
    flexBasis: cellWidth,
    justifyContent: 'center',
    paddingHorizontal: 8,
    paddingVertical: 6,
  },
  text: { fontSize: 14, lineHeight: 18, color: palette.text },
  link: { textDecorationLine: 'underline' },
});
