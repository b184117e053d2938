import { StyleSheet, View } from 'react-native';

import { allCategories } from '#/finance/categories/allCategories';
import { useLedgerCategories } from '#/finance/categories/useLedgerCategories';
import { ChevronIcon } from '#/images/icons/ChevronIcon';
import { AppText } from '#/ui/core/AppText';
import { palette } from '#/ui/core/palette';
import { ThemeConstants } from '#/ui/core/ThemeConstants';
import { TouchArea } from '#/ui/core/TouchArea';
import type { AppNavigation } from '#/ui/navigation/AppNavigation';
import type { useLedgerList } from './useLedgerList';

type CategoryAndTotalProps = {
  ledger: ReturnType<typeof useLedgerList>;
  total: string;
  navigation: AppNavigation;
};

/** Which category of the rabbitry's ledger is listed, and what its entries come to. */
export function CategoryAndTotal({ ledger, total, navigation }: CategoryAndTotalProps) {
  const { categories } = useLedgerCategories();
  const { category, show } = ledger;
  return (
    <View style={styles.line}>
      <TouchArea
        accessibilityLabel={`Category: ${category.name}`}
        style={styles.category}
        onPress={() =>
          navigation.navigate('PickCategory', {
            categories: [allCategories, ...(categories ?? [])],
            selectedId: category.id,
            onSelect: (chosen) => show({ category: chosen }),
          })
        }
      >
        <View style={styles.texts}>
          <AppText style={styles.caption}>Category</AppText>
          <AppText numberOfLines={1} style={styles.value}>
            {category.name}
          </AppText>
        </View>
        <ChevronIcon direction="right" />
      </TouchArea>
      <View>
        <AppText style={[styles.caption, styles.right]}>Total</AppText>
        <AppText fontType={ThemeConstants.SF_PRO_DISPLAY_BOLD} style={[styles.value, styles.right]}>
          {total}
        </AppText>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  line: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 20,
    paddingHorizontal: 14,
    borderBottomWidth: 1,
    borderBottomColor: palette.line,
    backgroundColor: palette.white,
  },
  category: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 10, minHeight: 56 },
  texts: { flexShrink: 1 },
  caption: { fontSize: 12, lineHeight: 16, color: palette.muted },
  value: { fontSize: 17, lineHeight: 22, color: palette.text },
  right: { textAlign: 'right' },
});
