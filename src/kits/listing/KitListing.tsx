import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import type { Kit } from '#/api/kits/Kit';
import { LitterService } from '#/api/litters/LitterService';
import { KitsSorting } from '#/core/enums/listChoices';
import { KitActionDialogs } from '#/kits/actions/KitActionDialogs';
import { useKitActions } from '#/kits/actions/useKitActions';
import { KitCard } from '#/kits/KitCard';
import { useAppSelector } from '#/state/store';
import { DeleteConfirmationModal } from '#/ui/dialogs/DeleteConfirmationModal';
import { HeaderTab } from '#/ui/headers/HeaderTab';
import { FilterTags } from '#/ui/lists/FilterTags';
import { ListSearch } from '#/ui/lists/ListSearch';
import { ListToolbar } from '#/ui/lists/ListToolbar';
import { PagedList } from '#/ui/lists/PagedList';
import { SelectionButtons } from '#/ui/lists/SelectionButtons';
import { useMarkedDeletion } from '#/ui/lists/useMarkedDeletion';
import { useRowMarks } from '#/ui/lists/useRowMarks';
import type { AppNavigation } from '#/ui/navigation/AppNavigation';
import { BottomSheet } from '#/ui/sheets/BottomSheet';
import { FormSheet } from '#/ui/sheets/FormSheet';
import { EditMultipleKitsForm } from './EditMultipleKitsForm';
import { kitTabs, type KitFilter } from './KitQuestion';
import { KitsFilters } from './KitsFilters';
import { useKitList } from './useKitList';

type KitListingProps = {
  navigation: AppNavigation;
  /** What the list is narrowed to at first. */
  filter?: KitFilter;
};

/** All kits of the rabbitry, or those of one breeder. */
export function KitListing({ navigation, filter }: KitListingProps) {
  const { rabbitEdit, rabbitDelete } = useAppSelector((state) => state.hideView);
  const kits = useKitList(filter);
  const { list, question } = kits;
  const marks = useRowMarks(list.rows, list.edition);
  const actions = useKitActions({ host: 'listing', navigation, reload: kits.reload });
  const [isFiltering, setFiltering] = useState(false);
  /** Those that are changed together: the list may forget its marks meanwhile. */
  const [edited, edit] = useState<readonly Kit[] | null>(null);

  const deletion = useMarkedDeletion({
    remove: (ids) => LitterService.deleteMultipleKits({ kits: ids }),
    message: 'Deleted the following Kits?',
    success: 'Kits deleted successfully',
    onDeleted: kits.reload,
  });

  const content = (
    <View style={styles.content}>
      <ListSearch {...kits.search} />
      <ListToolbar
        sort={{ items: KitsSorting.Types, selectedItem: question.sorting, onChange: kits.sortBy }}
        title="Kits"
        onFilter={() => setFiltering(true)}
      >
        {marks.isMarking && (
          <SelectionButtons
            things="kits"
            onDelete={rabbitDelete ? () => deletion.ask(marks.marked) : undefined}
            onEdit={rabbitEdit ? () => edit(marks.marked) : undefined}
          />
        )}
      </ListToolbar>
      <FilterTags tags={kits.tags} onRemove={kits.removeTag} />
      <PagedList
        contentStyle={styles.rows}
        empty="Kits not found!"
        list={list}
        refused={false}
        renderRow={(kit) => (
          <KitCard
            host="listing"
            isMarked={marks.isMarked(kit)}
            kit={kit}
            onLongPress={() => marks.toggle(kit)}
            onMenuPress={() => actions.openMenu(kit)}
            onPress={() => (marks.isMarking ? marks.toggle(kit) : actions.openLitter(kit))}
          />
        )}
      />
    </View>
  );

  return (
    <>
      <HeaderTab
        tabs={kitTabs.map((tab) => ({
          title: tab,
          isSelected: tab === question.tab,
          screen: content,
          onPress: () => kits.showTab(tab),
        }))}
      />
      <KitActionDialogs actions={actions} />
      <BottomSheet height={0.5} visible={isFiltering} onClose={() => setFiltering(false)}>
        {isFiltering && (
          <KitsFilters
            closeModal={() => setFiltering(false)}
            filterOptions={question.filter}
            resetModal={kits.resetFilter}
            onSubmit={kits.filterBy}
          />
        )}
      </BottomSheet>
      <FormSheet
        backCloses={false}
        backdropCloses={false}
        draw={(marked, closeModal) => (
          <EditMultipleKitsForm
            closeModal={closeModal}
            kits={marked.map(({ id }) => id)}
            loadLitters={kits.reload}
          />
        )}
        height={0.8}
        open={edited}
        onClose={() => edit(null)}
      />
      <DeleteConfirmationModal {...deletion.question} />
    </>
  );
}

const styles = StyleSheet.create({
  content: { flex: 1 },
  rows: { paddingTop: 0 },
});
