import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { CheckCircle } from '#/ui/cards/CheckCircle';
import { AppIcon } from '#/ui/core/AppIcon';
import { AppText } from '#/ui/core/AppText';
import { palette } from '#/ui/core/palette';
import { ThemeConstants } from '#/ui/core/ThemeConstants';
import { TouchArea } from '#/ui/core/TouchArea';
import { useDerivedState } from '#/ui/core/useDerivedState';
import { BottomSheet } from '#/ui/sheets/BottomSheet';

type SortPickerProps<Item extends string> = {
  items: readonly Item[];
  selectedItem?: Item | null;
  onChange?: (item: Item) => void;
  onClose?: () => void;
  modalVisible?: boolean;
  isNewUi?: boolean;
  /** The system's way back closes it. */
  backCloses?: boolean;
  title?: string;
};

/** The sheet of a list's sort orders, or of any other few choices. Its owner's flag opens it; it closes by itself. */
export function SortPicker<Item extends string>(props: SortPickerProps<Item>) {
  const { selectedItem, onChange, onClose, modalVisible, backCloses, title } = props;
  const [items] = useState(props.items);
  const [isNewUi] = useState(props.isNewUi ?? false);
  // `modalVisible` stays true until `onClose`: a render meanwhile must not open the sheet again.
  const [phase, setPhase] = useDerivedState<SortPickerProps<Item>, 'hidden' | 'shown' | 'closing'>(
    props,
    (_, held = 'hidden') => (held === 'hidden' && modalVisible ? 'shown' : held),
  );
  const close = () => setPhase('closing');

  function choose(item: Item) {
    onChange?.(item);
    close();
  }

  return (
    <BottomSheet
      afterClose={() => {
        setPhase('hidden');
        onClose?.();
      }}
      backCloses={backCloses}
      backdropCloses={!isNewUi}
      grabBar={false}
      right={isNewUi ? { text: 'Done', onPress: close } : undefined}
      style={styles.sheet}
      veil="#00000060"
      title={isNewUi ? (title ?? 'Sort By') : undefined}
      visible={phase === 'shown'}
      onClose={close}
    >
      {!isNewUi && (
        <View style={styles.strip}>
          <AppText style={styles.stripTitle}>{title ?? 'SORT BY'}</AppText>
        </View>
      )}
      <ScrollView contentContainerStyle={isNewUi && styles.end}>
        {items.map((item) => {
          const isCurrent = item === selectedItem;
          return (
            <TouchArea
              key={item}
              aria-checked={isCurrent}
              role="radio"
              style={[styles.row, !isNewUi && styles.parted]}
              onPress={() => choose(item)}
            >
              <AppText
                fontType={isNewUi ? ThemeConstants.SF_PRO_DISPLAY_MEDIUM : undefined}
                style={[styles.label, isNewUi && styles.spaced]}
              >
                {item}
              </AppText>
              {isNewUi ? (
                <CheckCircle checked={isCurrent} size={20} />
              ) : (
                isCurrent && <AppIcon color={palette.info} name="check" size={16} />
              )}
            </TouchArea>
          );
        })}
      </ScrollView>
    </BottomSheet>
  );
}

const styles = StyleSheet.create({
  sheet: { borderTopLeftRadius: 10, borderTopRightRadius: 10, backgroundColor: palette.white },
  end: { paddingTop: 6, paddingBottom: 30 },
  strip: {
    paddingHorizontal: 16,
    paddingVertical: 10,
    borderBottomWidth: 1,
    borderBottomColor: palette.line,
    backgroundColor: '#fafaf8',
  },
  stripTitle: { fontSize: 10.5, color: palette.fainter },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 44, paddingHorizontal: 16 },
  parted: { borderBottomWidth: 1, borderBottomColor: palette.line },
  label: { flex: 1, fontSize: 15, color: palette.black },
  spaced: { lineHeight: 22, letterSpacing: 0.36 },
});
