import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import type { Litter } from '#/api/litters/Litter';
import { LitterService } from '#/api/litters/LitterService';
import { LitterSorting } from '#/core/enums/listChoices';
import { GlobalSettings } from '#/core/settings/GlobalSettings';
import { AddLitterModal } from '#/litters/editor/AddLitterModal';
import { EditMultipleLittersModal } from '#/litters/editor/EditMultipleLittersModal';
import { LitterFilterSheet } from '#/litters/filters/LitterFilterSheet';
import { LitterActionSheets } from '#/litters/status/LitterActionSheets';
import { useLitterActions } from '#/litters/status/useLitterActions';
import { useAppSelector } from '#/state/store';
import { QuickActionButton } from '#/ui/actions/QuickActionButton';
import { HelpButton } from '#/ui/buttons/HelpButton';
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
import { FormSheet } from '#/ui/sheets/FormSheet';
import { LitterCard } from './LitterCard';
import { litterTabs } from './litterSource';
import type { useLitterList } from './useLitterList';

type LittersPageProps = { litters: ReturnType<typeof useLitterList>; navigation: AppNavigation };
/** The litters of a list are those that are edited together: the list may forget its marks meanwhile. */
type Sheet = 'add' | 'filter' | readonly Litter[];

/** The litters of the rabbitry and what can be done with them. */
export function LittersPage({ litters, navigation }: LittersPageProps) {
  const { list, refresh } = litters;
  const { rabbitEdit, rabbitDelete } = useAppSelector((state) => state.hideView);
  const marks = useRowMarks(list.rows, list.edition);
  const [sheet, setSheet] = useState<Sheet | null>(null);

  /** A litter whose answer was lost may be there: whoever doesn't find it writes it down twice. */
  function closeSheet() {
    setSheet(null);
    void list.reloadIfStale();
  }

  const actions = useLitterActions({
    host: 'list',
    navigation,
    afterSave: refresh,
    onEdited: refresh,
    onStatusChanged: litters.afterAction,
  });
  const deletion = useMarkedDeletion({
    remove: (ids) => LitterService.deleteMultipleLitter({ litters: ids }),
    message: 'Deleted the following litters?',
    success: 'Litters deleted successfully',
    onDeleted() {
      marks.clear();
      refresh();
    },
  });

  const rows = (
    <View style={styles.space}>
      <ListSearch
        key={litters.searchNumber}
        startText={litters.searched}
        onCancel={litters.cancelSearch}
        onSearch={litters.search}
      />
      <ListToolbar
        sort={{ items: LitterSorting.Types, selectedItem: litters.sorting, onChange: litters.sortBy }}
        title="Litters"
        onFilter={() => setSheet('filter')}
      >
        {marks.isMarking && (
          <SelectionButtons
            things="litters"
            onDelete={rabbitDelete ? () => deletion.ask(marks.marked) : undefined}
            onEdit={rabbitEdit ? () => setSheet(marks.marked) : undefined}
          />
        )}
      </ListToolbar>
      <FilterTags tags={litters.tags} onRemove={litters.removeTag} />
      <PagedList
        contentStyle={styles.rows}
        empty={litters.isNewRabbitry ? 'No litters yet!' : 'No litters found!'}
        emptyInfo={litters.isNewRabbitry}
        list={list}
        refused={false}
        renderRow={(litter) => (
          <LitterCard
            isMarked={marks.isMarked(litter)}
            litter={litter}
            onLongPress={() => marks.toggle(litter)}
            onMenuPress={() => actions.openMenu(litter)}
            onPress={() =>
              marks.isMarking
                ? marks.toggle(litter)
                : navigation.navigate('LitterProfile', {
                    litterId: litter.id,
                    loadLitters: litters.reset,
                    litterDetail: litter,
                  })
            }
          />
        )}
      />
      <HelpButton address={GlobalSettings.HelpSection?.litter_list_help} title="Litters Help" />
      {rabbitEdit && <QuickActionButton onPress={() => setSheet('add')} />}
    </View>
  );

  return (
    <View style={styles.space}>
      <HeaderTab
        tabs={litterTabs.map((title) => ({
          title,
          isSelected: title === litters.status,
          screen: rows,
          onPress: () => litters.showStatus(title),
        }))}
      />

      <LitterActionSheets actions={actions} />
      <DeleteConfirmationModal {...deletion.question} />
      <LitterFilterSheet
        closeModal={closeSheet}
        filterOptions={litters.filter}
        visible={sheet === 'filter'}
        onSubmit={litters.filterLitters}
      />
      <FormSheet
        backCloses={false}
        backdropCloses={false}
        draw={(form, closeModal) =>
          form === 'add' ? (
            <AddLitterModal closeModal={closeModal} loadLitters={refresh} navigation={navigation} />
          ) : (
            <EditMultipleLittersModal
              closeModal={closeModal}
              litter={form.map(({ id }) => id)}
              loadLitters={refresh}
            />
          )
        }
        open={sheet === 'filter' ? null : sheet}
        onClose={closeSheet}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  space: { flex: 1 },
  rows: { paddingTop: 0 },
});
