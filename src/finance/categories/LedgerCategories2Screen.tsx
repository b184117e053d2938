import { StyleSheet } from 'react-native';

import type { LedgerCategory } from '#/api/finance/LedgerCategory';
import { LedgerCategoryService } from '#/api/finance/LedgerCategoryService';
import { SwipeActionType } from '#/core/enums/recordActions';
import { GlobalSettings } from '#/core/settings/GlobalSettings';
import { FinanceHeader } from '#/finance/FinanceHeader';
import { useAppSelector } from '#/state/store';
import { QuickActionButton } from '#/ui/actions/QuickActionButton';
import { CardFrame } from '#/ui/cards/CardFrame';
import { AppText } from '#/ui/core/AppText';
import { MasterView } from '#/ui/core/MasterView';
import { palette } from '#/ui/core/palette';
import { ThemeConstants } from '#/ui/core/ThemeConstants';
import { DeleteConfirmationModal } from '#/ui/dialogs/DeleteConfirmationModal';
import { useConfirmedAction } from '#/ui/dialogs/useConfirmedAction';
import { PagedList } from '#/ui/lists/PagedList';
import { SwipeRow } from '#/ui/lists/SwipeRow';
import type { ScreenProps } from '#/ui/navigation/AppNavigation';
import { CategoryDialog } from './CategoryDialog';
import { useCategoryDialog } from './useCategoryDialog';
import { useLedgerCategories } from './useLedgerCategories';

/** What income and expenses are grouped by. The server's own categories stay as they are. */
export function LedgerCategories2Screen({ navigation }: ScreenProps<'LedgerCategories2'>) {
  const { financeEdit, financeDelete } = useAppSelector((state) => state.hideView);
  const { categories, ...list } = useLedgerCategories();
  const dialog = useCategoryDialog(list.reload);
  const removal = useConfirmedAction({
    run: ({ id }: LedgerCategory) => LedgerCategoryService.deleteCategory(id),
    onDone: list.reload,
  });

  const actionsOf = (category: LedgerCategory) => [
    financeEdit && { type: SwipeActionType.Edit, onPress: () => dialog.edit(category) },
    financeDelete && { type: SwipeActionType.Delete, onPress: () => removal.ask(category) },
  ];

  return (
    <MasterView>
      <FinanceHeader
        help={GlobalSettings.HelpSection?.finance_help}
        title="Ledger Categories"
        onBack={navigation.goBack}
      />
      <PagedList
        empty=""
        list={{ ...list, rows: categories ?? [] }}
        renderRow={(category) => (
          <SwipeRow key={category.id} rightActions={category.special ? [] : actionsOf(category)}>
            <CardFrame height={56} parentStyle={styles.card} style={styles.content}>
              <AppText fontType={ThemeConstants.SF_PRO_DISPLAY_BOLD} numberOfLines={1} style={styles.name}>
                {category.name}
              </AppText>
              {Boolean(category.description?.trim()) && (
                <AppText numberOfLines={2} style={styles.description}>
                  {category.description}
                </AppText>
              )}
            </CardFrame>
          </SwipeRow>
        )}
      />
      {financeEdit && <QuickActionButton onPress={dialog.open} />}
      <CategoryDialog dialog={dialog} />
      <DeleteConfirmationModal {...removal.deletion} highlightMessage={removal.target?.name} />
    </MasterView>
  );
}

const styles = StyleSheet.create({
  card: { paddingHorizontal: 10, paddingVertical: 5 },
  content: { justifyContent: 'center', gap: 2, paddingLeft: 14, paddingVertical: 8 },
  name: { fontSize: 16, lineHeight: 21, color: palette.text },
  description: { fontSize: 14, lineHeight: 18, color: palette.muted },
});
