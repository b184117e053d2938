import { type ReactElement, useEffect, useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

type RowWindowProps<Row> = {
  rows: readonly Row[];
  rowHeight: number;
  maxHeight: number;
  /** The row that must be in view. */
  marked?: number;
  renderRow: (row: Row, index: number) => ReactElement;
};

/**
 * A scrolling box over many rows of one height, which draws only those in or near view. Unlike the lists for whole
 * screens it may stand inside a scrolling form.
 */
export function RowWindow<Row>({ rows, rowHeight, maxHeight, marked = -1, renderRow }: RowWindowProps<Row>) {
  const height = Math.min(rows.length * rowHeight, maxHeight);
  const perPage = Math.ceil(maxHeight / rowHeight);
  const pageOf = (offset: number) => Math.floor(offset / rowHeight / perPage);

  const view = useRef<ScrollView>(null);
  const offset = useRef(0);
  const [page, setPage] = useState(() => pageOf(Math.max(0, marked) * rowHeight));

  useEffect(() => {
    if (marked < 0) return;
    const top = marked * rowHeight;
    const isInView = top >= offset.current && top + rowHeight <= offset.current + height;
    if (!isInView)
      view.current?.scrollTo({ y: Math.max(0, top - (height - rowHeight) / 2), animated: false });
  }, [marked, rowHeight, height]);

  const first = Math.max(0, (page - 1) * perPage);
  return (
    <ScrollView
      ref={view}
      nestedScrollEnabled
      keyboardShouldPersistTaps="handled"
      scrollEventThrottle={16}
      style={{ height }}
      onScroll={({ nativeEvent }) => {
        offset.current = nativeEvent.contentOffset.y;
        setPage(pageOf(offset.current));
      }}
    >
      <View style={{ height: rows.length * rowHeight }}>
        {rows.slice(first, first + 4 * perPage).map((row, index) => (
          <View
            key={first + index}
            style={[styles.row, { top: (first + index) * rowHeight, height: rowHeight }]}
          >
            {renderRow(row, first + index)}
          </View>
        ))}
      </View>
    </ScrollView>
  );
}

const styles = StyleSheet.create({ row: { position: 'absolute', left: 0, right: 0 } });
