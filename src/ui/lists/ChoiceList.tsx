import type { FlashListRef } from '@shopify/flash-list';
import { type ReactElement, useEffect, useRef } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { isBrowser } from '#/platform/device';
import { CheckCircle } from '#/ui/cards/CheckCircle';
import { AppIcon } from '#/ui/core/AppIcon';
import { AppText } from '#/ui/core/AppText';
import { palette } from '#/ui/core/palette';
import { ThemeConstants } from '#/ui/core/ThemeConstants';
import { TouchArea } from '#/ui/core/TouchArea';
import { useScrollDirection } from '#/ui/core/useScrollDirection';
import { RowList } from './RowList';

export type ChoiceListProps<Row> = {
  rows: readonly Row[];
  label: (row: Row) => string;
  isChosen: (row: Row) => boolean;
  onPick: (row: Row) => void;
  /** The mark of a chosen row: a check on parted white rows, or a round one that the other rows show empty. */
  mark?: 'check' | 'circle';
  isMultiSelect?: boolean;
  /** What the rows were searched for. For another text the list starts from its top again. */
  search?: string;
  footer?: ReactElement | false;
  contentStyle?: StyleProp<ViewStyle>;
  /** Draws something around each row, such as the actions behind it. */
  frame?: (row: Row, drawn: ReactElement) => ReactElement;
};

/** Rows of one text each, of which one or more are chosen. It draws only those in view, so there may be thousands. */
export function ChoiceList<Row>({
  rows,
  label,
  isChosen,
  onPick,
  mark = 'circle',
  isMultiSelect = false,
  search = '',
  footer,
  contentStyle,
  frame = (_, drawn) => drawn,
}: ChoiceListProps<Row>) {
  const followScroll = useScrollDirection();
  const list = useRef<FlashListRef<Row>>(null);
  const shownSearch = useRef(search);
  useEffect(() => {
    if (shownSearch.current === search) return;
    shownSearch.current = search;
    list.current?.scrollToOffset({ offset: 0, animated: false });
  }, [search]);

  function renderRow(row: Row, index: number) {
    const checked = isChosen(row);
    return frame(
      row,
      <TouchArea
        aria-checked={checked}
        role={isMultiSelect ? 'checkbox' : 'radio'}
        style={[
          styles.row,
          mark === 'check' && styles.white,
          mark === 'check' && index < rows.length - 1 && styles.parted,
        ]}
        onPress={() => onPick(row)}
      >
        <AppText
          fontType={mark === 'circle' ? ThemeConstants.SF_PRO_DISPLAY : undefined}
          numberOfLines={3}
          style={[styles.label, mark === 'circle' && styles.large]}
        >
          {label(row)}
        </AppText>
        {mark === 'circle' && <CheckCircle checked={checked} />}
        {mark === 'check' && (
          <AppIcon color={palette.info} name="check" size={18} style={!checked && styles.invisible} />
        )}
      </TouchArea>,
    );
  }

  return (
    <View style={styles.space}>
      <RowList
        ref={list}
        contentContainerStyle={[mark === 'circle' && styles.start, contentStyle]}
        data={rows}
        drawDistance={250}
        keyboardDismissMode={isBrowser ? 'none' : 'on-drag'}
        keyboardShouldPersistTaps="handled"
        ListFooterComponent={footer || null}
        maintainVisibleContentPosition={{ disabled: true }}
        renderItem={({ item, index }) => renderRow(item, index)}
        showsVerticalScrollIndicator={false}
        {...followScroll}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  space: { flex: 1 },
  start: { paddingTop: 10 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 46,
    paddingLeft: 16,
    paddingRight: 10,
    paddingVertical: 8,
  },
  white: { backgroundColor: palette.white },
  parted: { borderBottomWidth: 1, borderBottomColor: palette.line },
  label: { flex: 1, minWidth: 0, fontSize: 16, color: palette.text },
  large: { fontSize: 17, lineHeight: 20, letterSpacing: 0.41, color: palette.black },
  invisible: { opacity: 0 },
});
