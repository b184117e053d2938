import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import type { Kit } from '#/api/kits/Kit';
import { LitterService } from '#/api/litters/LitterService';
import { AppAlert } from '#/core/alerts';
import { KitsSorting } from '#/core/enums/listChoices';
import { KitActionDialogs } from '#/kits/actions/KitActionDialogs';
import { useKitActions } from '#/kits/actions/useKitActions';
import { KitCard } from '#/kits/KitCard';
import { useAppSelector } from '#/state/store';
import { IconBadge } from '#/ui/buttons/IconBadge';
import { ThemeConstants } from '#/ui/core/ThemeConstants';
import { TouchArea } from '#/ui/core/TouchArea';
import { DeleteConfirmationModal } from '#/ui/dialogs/DeleteConfirmationModal';
import { useConfirmedAction } from '#/ui/dialogs/useConfirmedAction';
import { SearchBox } from '#/ui/fields/SearchBox';
import { HeaderTab } from '#/ui/headers/HeaderTab';
import { FilterTags } from '#/ui/lists/FilterTags';
import { ListToolbar } from '#/ui/lists/ListToolbar';
import { PagedList } from '#/ui/lists/PagedList';
import { useRowMarks } from '#/ui/lists/useRowMarks';
import type { AppNavigation } from '#/ui/navigation/AppNavigation';
import { BottomSheet } from '#/ui/sheets/BottomSheet';
import { EditMultipleKitsForm } from './EditMultipleKitsForm';
import { kitTabs, type KitFilter } from './KitQuestion';
import { KitsFilters } from './KitsFilters';
import { useKitList } from './useKitList';

export type KitListingProps = {
  navigation: AppNavigation;
  /** What the list is narrowed to at first. */
  filter?: KitFilter;
};

/** All kits of the rabbitry, or those of one breeder. */
export function KitListing({ navigation, filter }: KitListingProps) {
  const { rabbitEdit, rabbitDelete } = useAppSelector((state) => state.hideView);
  const kits = useKitList(filter);
  const { list, question } = kits;
  const marks = useRowMarks(list.rows);
  const actions = useKitActions({ host: 'listing', navigation, reload: kits.reload });
  const [isFiltering, setFiltering] = useState(false);
  const [isEditing, setEditing] = useState(false);

  // A list that comes anew comes without marks.
  const firstPage = list.data?.kits?.current_page === 1 ? list.data : null;
  const unmark = useEffectEvent(marks.clear);
  useEffect(() => {
    if (firstPage) unmark();
  }, [firstPage]);

  const deletion = useConfirmedAction({
    run: (marked: readonly Kit[]) => LitterService.deleteMultipleKits({ kits: marked.map(({ id }) => id) }),
    onDone() {
      kits.reload();
      AppAlert.show('Success', 'Kits deleted successfully');
    },
    onFailed: (answer) => answer && AppAlert.show('Failed', 'Failed to delete recored.'),
  });

  function openLitter({ litter }: Kit) {
    if (litter) navigation.navigate('LitterProfile', { litterId: litter.id, litterDetail: litter });
    else AppAlert.show('Failed', 'There is no litter associated with this kit.');
  }

  const content = (
    <View style={styles.content}>
      <View style={styles.search}>
        <SearchBox
          {...kits.search}
          backgroundColor={ThemeConstants.WHITE_COLOR}
          inputTextStyle={styles.searchText}
          placeholderTextColor={grey}
          tintColorDelete={grey}
          tintColorSearch={grey}
        />
      </View>
      <ListToolbar
        sort={{ items: KitsSorting.Types, selectedItem: question.sorting, onChange: kits.sortBy }}
        title="Kits"
        onFilter={() => setFiltering(true)}
      >
        {marks.isMarking && rabbitEdit && (
          <TouchArea accessibilityLabel="Edit the marked kits" hitSlop={8} onPress={() => setEditing(true)}>
            <IconBadge color={ThemeConstants.BUCK4COLOR} icon="pencil-alt" iconSize={15} size={32} />
          </TouchArea>
        )}
        {marks.isMarking && rabbitDelete && (
          <TouchArea
            accessibilityLabel="Delete the marked kits"
            hitSlop={8}
            onPress={() => deletion.ask(marks.marked)}
          >
            <IconBadge color={ThemeConstants.DIED_COLOR} icon="trash-alt" iconSize={15} size={32} />
          </TouchArea>
        )}
      </ListToolbar>
      <FilterTags tags={kits.tags} onRemove={kits.removeTag} />
      <PagedList
        contentStyle={styles.rows}
        empty="Kits not found!"
        list={list}
        renderRow={(kit) => (
          <KitCard
            host="listing"
            isMarked={marks.isMarked(kit)}
            kit={kit}
            onLongPress={() => marks.toggle(kit)}
            onMenuPress={() => actions.openMenu(kit)}
            onPress={() => (marks.isMarking ? marks.toggle(kit) : openLitter(kit))}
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
      <BottomSheet height={0.7} visible={isFiltering} onClose={() => setFiltering(false)}>
        {isFiltering && (
          <KitsFilters
            closeModal={() => setFiltering(false)}
            filterOptions={question.filter}
            resetModal={kits.resetFilter}
            onSubmit={kits.filterBy}
          />
        )}
      </BottomSheet>
      <BottomSheet
        backCloses={false}
        backdropCloses={false}
        height={0.8}
        visible={isEditing}
        onClose={() => setEditing(false)}
      >
        {isEditing && (
          <EditMultipleKitsForm
            closeModal={() => setEditing(false)}
            kits={marks.marked.map(({ id }) => id)}
            loadLitters={kits.reload}
          />
        )}
      </BottomSheet>
      <DeleteConfirmationModal
        {...deletion.deletion}
        deletingTitle="Deleted..."
        message="Deleted the following Kits?"
        showName={deletion.target?.map(({ given_id, cage }) => ({ name: given_id, cage }))}
      />
    </>
  );
}

const grey = ThemeConstants.SECONDARY_FONT_COLOR_NEW;

const styles = StyleSheet.create({
  content: { flex: 1 },
  searchText: { color: ThemeConstants.PRIMARY_FONT_COLOR },
  search: { paddingHorizontal: 12, paddingTop: 8 },
  rows: { paddingTop: 0 },
});
