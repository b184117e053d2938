import { StyleSheet, View } from 'react-native';

import { isBrowser } from '#/platform/device';
import { AppText } from '#/ui/core/AppText';
import { palette } from '#/ui/core/palette';
import { ThemeConstants } from '#/ui/core/ThemeConstants';
import { TouchArea } from '#/ui/core/TouchArea';
import { RowWindow } from './RowWindow';

export type OptionRowsProps = {
  /** The list's `id`, by which the field refers to it for screen readers. */
  id: string;
  labels: readonly string[];
  /** The index of the row that the arrow keys have reached, and of the current choice. */
  marked?: number;
  chosen?: number;
  rowHeight?: number;
  maxHeight: number;
  fontSize?: number;
  fontType?: string;
  onPick: (index: number) => void;
};

export const optionId = (listId: string, index: number) => `${listId}-${index}`;

/** The open list of a field. */
export function OptionRows({
  id,
  labels,
  marked = -1,
  chosen = -1,
  rowHeight = 44,
  maxHeight,
  fontSize = 16,
  fontType = ThemeConstants.SF_PRO_DISPLAY,
  onPick,
}: OptionRowsProps) {
  return (
    <View id={id} style={styles.list} {...inBrowser}>
      <RowWindow
        marked={marked >= 0 ? marked : chosen}
        maxHeight={maxHeight}
        renderRow={(label, index) => (
          <TouchArea
            aria-selected={index === chosen}
            id={optionId(id, index)}
            role="option"
            style={[
              styles.row,
              { height: rowHeight },
              index === chosen && styles.chosen,
              index === marked && styles.marked,
            ]}
            tabIndex={-1}
            onPress={() => onPick(index)}
          >
            <AppText fontType={fontType} numberOfLines={2} style={[styles.label, { fontSize }]}>
              {label}
            </AppText>
          </TouchArea>
        )}
        rowHeight={rowHeight}
        rows={labels}
      />
    </View>
  );
}

// A browser would take the focus from the field as soon as the mouse goes down, and the list would be gone
// before the click.
const inBrowser: object | false = isBrowser && {
  role: 'listbox',
  'aria-label': 'Choices',
  onMouseDown: (event: MouseEvent) => event.preventDefault(),
};

const styles = StyleSheet.create({
  list: {
    borderWidth: 1,
    borderRadius: 3,
    borderColor: palette.line,
    backgroundColor: palette.white,
    overflow: 'hidden',
    boxShadow: '0 3px 8px rgba(0, 0, 0, 0.15)',
  },
  row: {
    justifyContent: 'center',
    paddingHorizontal: 12,
    borderBottomWidth: 1,
    borderBottomColor: palette.line,
  },
  chosen: { backgroundColor: palette.ground },
  marked: { backgroundColor: '#d9ece3' },
  label: { color: palette.text },
});
