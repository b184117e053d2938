import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import type { Breeder } from '#/api/breeders/Breeder';
import type { LedgerEntry } from '#/api/finance/LedgerEntry';
import type { Litter } from '#/api/litters/Litter';
import { QuickActionItemType } from '#/core/enums/buttons';
import { LedgerFilter, LedgerType } from '#/core/enums/listChoices';
import { SwipeActionType } from '#/core/enums/recordActions';
import { GlobalSettings } from '#/core/settings/GlobalSettings';
import { FinanceHeader } from '#/finance/FinanceHeader';
import { LedgerItemForm } from '#/finance/entry/LedgerItemForm';
import { useAppSelector } from '#/state/store';
import { QuickActionButton } from '#/ui/actions/QuickActionButton';
import { AppText } from '#/ui/core/AppText';
import { palette } from '#/ui/core/palette';
import { ActionConfirmationModal } from '#/ui/dialogs/ActionConfirmationModal';
import { DeleteConfirmationModal } from '#/ui/dialogs/DeleteConfirmationModal';
import { ListSearch } from '#/ui/lists/ListSearch';
import { NoRecordsView } from '#/ui/lists/NoRecordsView';
import { PagedList } from '#/ui/lists/PagedList';
import { SortPicker } from '#/ui/lists/SortPicker';
import type { AppNavigation } from '#/ui/navigation/AppNavigation';
import { ActionMenuSheet } from '#/ui/sheets/ActionMenuSheet';
import { FormSheet } from '#/ui/sheets/FormSheet';
import { CategoryAndTotal } from './CategoryAndTotal';
import { LedgerBand } from './LedgerBand';
import { LedgerCard } from './LedgerCard';
import { useLedgerActions } from './useLedgerActions';
import { useLedgerList } from './useLedgerList';

export type SharedLedgersNewProps = {
  navigation: AppNavigation;
  /** Whose entries are shown; without either, those of the whole rabbitry. */
  breeder?: Breeder;
  litter?: Litter;
  /** It is a screen of its own, not the tab of a profile. */
  isFromMenu?: boolean;
};

/** What the form is open for. */
type Editing = { ledger: LedgerEntry } | { type: 'Income' | 'Expense' };

/** Income and expenses, of the whole rabbitry or of one breeder or litter. */
export function SharedLedgersNew(props: SharedLedgersNewProps) {
  const { financeView } = useAppSelector((state) => state.hideView);
  if (financeView) return <Ledger {...props} />;
  return (
    <View style={styles.space}>
      {props.isFromMenu && <FinanceHeader title="Ledgers" onBack={props.navigation.goBack} />}
      <NoRecordsView showInfo={false} title="You don't have permission to access Ledger" />
    </View>
  );
}

function Ledger({ navigation, breeder, litter, isFromMenu = false }: SharedLedgersNewProps) {
  const { financeEdit, financeDelete } = useAppSelector((state) => state.hideView);
  const subject = breeder
    ? ({ type: 'breeder', id: breeder.id } as const)
    : litter
      ? ({ type: 'litter', id: litter.id } as const)
      : null;
  const ledger = useLedgerList(subject);
  const { list, type, show } = ledger;
  const actions = useLedgerActions(ledger);
  const [menuOf, setMenuOf] = useState<LedgerEntry | null>(null);
  const [editing, setEditing] = useState<Editing | null>(null);
  const [isFiltering, setFiltering] = useState(false);

  const isArchive = type === LedgerFilter.Enum.Archive;
  const total = list.rows.length ? String(list.data?.total ?? 0) : '--';
  const onMenuOf = (action: (entry: LedgerEntry) => void) => () => menuOf && action(menuOf);
  const edit = (entry: LedgerEntry) => setEditing({ ledger: entry });

  const renderRow = (entry: LedgerEntry) => {
    const leaving = isArchive
      ? { type: SwipeActionType.UnArchive, onPress: () => actions.askToRestore(entry) }
      : { type: SwipeActionType.Archive, onPress: () => actions.askToArchive(entry) };
    const editAction = { type: SwipeActionType.Edit, onPress: () => edit(entry) };
    const deleteAction = { type: SwipeActionType.Delete, onPress: () => actions.askToDelete(entry) };
    return (
      <LedgerCard
        key={entry.id}
        entry={entry}
        leftActions={[financeEdit && leaving]}
        rightActions={[financeEdit && !isArchive && editAction, financeDelete && deleteAction]}
        showsClip={!subject}
        onMenuPress={financeEdit || financeDelete ? () => setMenuOf(entry) : undefined}
      />
    );
  };

  return (
    <View style={styles.space}>
      {isFromMenu && (
        <FinanceHeader
          help={GlobalSettings.HelpSection?.finance_ledger_help}
          title={type === LedgerFilter.Enum.All ? 'Ledgers' : `Ledger - ${type}`}
          onBack={navigation.goBack}
        />
      )}
      <ListSearch
        key={ledger.searchNumber}
        ground={isFromMenu ? 'green' : 'grey'}
        onCancel={() => show({ search: '' })}
        onSearch={(search) => search.trim() && show({ search })}
      />
      {!subject && <CategoryAndTotal ledger={ledger} navigation={navigation} total={total} />}
      <LedgerBand ledger={ledger} onFilter={() => setFiltering(true)} />
      {subject && <AppText style={styles.total}>{`Total : ${total}`}</AppText>}
      <PagedList
        emptyInfo
        contentStyle={styles.rows}
        empty={ledger.isWhole ? 'No ledgers yet!' : 'No ledgers found!'}
        list={list}
        refused={false}
        renderRow={renderRow}
      />
      {financeEdit && (
        <QuickActionButton
          actions={[
            {
              title: 'INCOME',
              itemType: QuickActionItemType.Income,
              onPress: () => setEditing({ type: LedgerType.Enum.Income }),
            },
            {
              title: 'EXPENSES',
              itemType: QuickActionItemType.Expenses,
              onPress: () => setEditing({ type: LedgerType.Enum.Expense }),
            },
          ]}
        />
      )}

      <SortPicker
        isNewUi
        backCloses={false}
        items={LedgerFilter.Types}
        modalVisible={isFiltering}
        selectedItem={type}
        title="Filter By"
        onChange={(label) => show({ type: label })}
        onClose={() => setFiltering(false)}
      />
      <ActionMenuSheet
        backCloses={false}
        rows={[
          { icon: 'pencil-alt', label: 'Edit', hidden: !financeEdit, onPress: onMenuOf(edit) },
          {
            icon: 'trash-alt',
            label: 'Delete',
            hidden: !financeDelete,
            onPress: onMenuOf(actions.askToDelete),
          },
        ]}
        subject={menuOf?.name}
        visible={menuOf !== null}
        onClose={() => setMenuOf(null)}
      />
      <ActionConfirmationModal
        {...actions.leaving}
        hidesOtherAction={!(financeEdit && financeDelete)}
        title={`${actions.leaving.actionType} ${actions.leaving.itemName}`}
      />
      <DeleteConfirmationModal {...actions.restoring} />
      <FormSheet
        animation="fade"
        backCloses={false}
        backdropCloses={false}
        draw={(edited, closeModal) => (
          <LedgerItemForm
            closeModal={closeModal}
            params={{
              breeder,
              litter,
              ...edited,
              onCompleted() {
                closeModal();
                ledger.refresh();
              },
            }}
          />
        )}
        open={editing}
        onClose={() => setEditing(null)}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  space: { flex: 1 },
  total: {
    paddingHorizontal: 14,
    paddingBottom: 6,
    fontSize: 15,
    color: palette.text,
    textAlign: 'right',
  },
  rows: { paddingTop: 0 },
});
