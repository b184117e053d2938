/*
 * Shows the category picker on a card, with a button beside it that appears once a category is
 * chosen and hands null to the same onChange. The chosen category lives with the parent: both ways
 * of changing it only report upward, and the new prop then remounts the picker through its key.
 */
import { StyleSheet, View } from 'react-native';

import type { BreederCategory } from '#/api/breeders/BreederCategory';
import { AppIcon } from '#/ui/core/AppIcon';
import { palette } from '#/ui/core/palette';
import { TouchArea } from '#/ui/core/TouchArea';
import { OptionsPicker } from '#/ui/fields/OptionsPicker';

type CategoryFieldProps = {
  categories: readonly BreederCategory[];
  category: BreederCategory | null;
  /**
   * Null means that the choice was cleared, so the parent must take it as no narrowing.
   */
  onChange: (category: BreederCategory | null) => void;
};

/** Narrows a report to the breeders of one category. */
export function CategoryField({ categories, category, onChange }: CategoryFieldProps) {
  return (
    <View style={styles.card}>
      <OptionsPicker
        // The key remounts the field, which otherwise keeps showing its own last choice.
        key={category?.id ?? ''}
        hideBorder
        removeTopSpace
        options={categories}
        selectedOption={category}
        showArrow={!category}
        style={styles.field}
        title="Category"
        onSelect={onChange}
      />
      {category && (
        <TouchArea accessibilityLabel="Clear category" style={styles.clear} onPress={() => onChange(null)}>
          <AppIcon color={palette.faint} name="times-circle" size={20} />
        </TouchArea>
      )}
    </View>
  );
}

/**
 * The picker takes the width that the fixed clear button of 44 leaves, and all of it while nothing
 * is chosen.
 */
const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    marginHorizontal: 12,
    paddingLeft: 14,
    paddingRight: 8,
    paddingVertical: 4,
    borderRadius: 8,
    backgroundColor: palette.white,
  },
  field: { flex: 1 },
  clear: { alignItems: 'center', justifyContent: 'center', width: 44, height: 44 },
});
