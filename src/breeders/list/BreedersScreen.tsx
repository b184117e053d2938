import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import type { Breeder } from '#/api/breeders/Breeder';
import { ButcheringSheet } from '#/breeders/butcher/ButcheringSheet';
import { NotesSheet } from '#/breeders/notes/NotesSheet';
import { StatusDialogs } from '#/breeders/status/StatusDialogs';
import { useBreederStatus } from '#/breeders/status/useBreederStatus';
import { BreederWeightSheet } from '#/breeders/weights/BreederWeightSheet';
import { ScheduleBreedSheet } from '#/breeding/schedule/ScheduleBreedSheet';
import { BreederSorting } from '#/core/enums/listChoices';
import { openAddress } from '#/core/openAddress';
import { GlobalSettings } from '#/core/settings/GlobalSettings';
import { useAppSelector } from '#/state/store';
import { AppIcon } from '#/ui/core/AppIcon';
import { MasterView } from '#/ui/core/MasterView';
import { palette } from '#/ui/core/palette';
import { ActionConfirmationModal } from '#/ui/dialogs/ActionConfirmationModal';
import { HeaderTabNew } from '#/ui/headers/HeaderTabNew';
import { IconHeader } from '#/ui/headers/IconHeader';
import { FilterTags } from '#/ui/lists/FilterTags';
import { ListSearch } from '#/ui/lists/ListSearch';
import { ListToolbar } from '#/ui/lists/ListToolbar';
import { NoRecordsView } from '#/ui/lists/NoRecordsView';
import { PagedList } from '#/ui/lists/PagedList';
import { useRowMarks } from '#/ui/lists/useRowMarks';
import type { ScreenProps } from '#/ui/navigation/AppNavigation';
import { AddBreederButton } from './AddBreederButton';
import { BreederCard } from './BreederCard';
import { CardMenu } from './CardMenu';
import { IncomingTransfers } from './IncomingTransfers';
import { listRules } from './listRules';
import { SelectionMenu } from './SelectionMenu';
import { useBreederErrands } from './useBreederErrands';
import { useBreederList } from './useBreederList';
import { useIncomingTransfers } from './useIncomingTransfers';

const refusal = "You don't have permission to access Breeders";

/** The Breeders tab. */
export function BreedersScreen({ navigation }: ScreenProps<'Breeders'>) {
  const { rabbitView } = useAppSelector((state) => state.hideView);
  if (rabbitView) return <Breeders navigation={navigation} />;
  return (
    <MasterView>
      <IconHeader title="Breeders" />
      <NoRecordsView showInfo={false} title={refusal} />
    </MasterView>
  );
}

function Breeders({ navigation }: Pick<ScreenProps<'Breeders'>, 'navigation'>) {
  const { rabbitEdit } = useAppSelector((state) => state.hideView);
  const breeders = useBreederList();
  const { list, question, onSaveBreeder } = breeders;
  const marks = useRowMarks(list.rows, list.edition);
  const [menuOf, setMenuOf] = useState<Breeder | null>(null);
  const status = useBreederStatus('list', (action, target) => {
    marks.clear();
    breeders.afterAction(action, target);
  });
  const errands = useBreederErrands({
    navigation,
    afterSave: onSaveBreeder,
    reload: list.reload,
    changeStatus: status.onSwipeActionPress,
  });
  const incoming = useIncomingTransfers({
    onClaimed: (breeder) => openProfile(breeder, breeders.reloadCurrentTab),
    reload: breeders.reloadCurrentTab,
  });

  function openProfile(breeder: Breeder, afterSave = breeders.reloadBreeders) {
    const { id, name } = breeder;
    if (id) navigation.navigate('BreederProfile', { id, breederName: name, afterSave, breederData: breeder });
  }

  const toolbar = (
    <ListToolbar
      sort={{ items: BreederSorting.Types, selectedItem: question.sorting, onChange: breeders.sortBy }}
      title="Breeders"
      onFilter={() =>
        navigation.navigate('FiltersNew', {
          filterOptions: { ...question.filter },
          onSubmit: breeders.filterBreeders,
        })
      }
    >
      {marks.isMarking && (
        <SelectionMenu
          count={marks.marked.length}
          onAction={(action) => status.onSwipeActionPress(action, marks.marked)}
          onBreed={() => errands.breedAll(marks.marked)}
          onEdit={() =>
            navigation.navigate('CreateBreeder', {
              afterSave: onSaveBreeder,
              isMultiple: true,
              breederArray: marks.marked,
            })
          }
        />
      )}
    </ListToolbar>
  );

  const tab = (
    <View style={styles.tab}>
      {!list.isRefused && toolbar}
      {!list.isRefused && !list.isLoading && (
        <FilterTags tags={breeders.tags} onRemove={breeders.removeTag} />
      )}
      <PagedList
        contentStyle={styles.rows}
        empty={breeders.isNewRabbitry ? 'No breeders yet!' : 'No breeders found!'}
        emptyInfo={breeders.isNewRabbitry}
        header={
          !question.search && incoming.transfers.length > 0 && <IncomingTransfers incoming={incoming} />
        }
        list={{ ...list, rows: listRules.drawn(list.rows, question) }}
        refused={refusal}
        renderRow={(breeder) => (
          <BreederCard
            breeder={breeder}
            isMarked={marks.isMarked(breeder)}
            onLongPress={() => marks.toggle(breeder)}
            onMenuPress={() => setMenuOf(breeder)}
            onPress={() => openProfile(breeder)}
          />
        )}
      />
      {rabbitEdit && !list.isRefused && (
        <AddBreederButton afterSave={onSaveBreeder} navigation={navigation} />
      )}
    </View>
  );

  const help = GlobalSettings.HelpSection?.breeder_list_help;
  return (
    <MasterView>
      <IconHeader
        rightIcon1={help && <AppIcon color={palette.white} name="book" size={20} />}
        rightIconLabel1="Help"
        rightIconPress1={() => help && void openAddress(help)}
        title={breeders.pageTitle}
      />
      <ListSearch
        ground="green"
        onCancel={breeders.onCancelSearch}
        onChangeText={breeders.onChangeSearchText}
        onSearch={breeders.onSearch}
      />
      <HeaderTabNew
        disabled={list.isLoading && !breeders.isFirst}
        tabs={breeders.tabs.map(({ title, isSelected }) => ({
          title,
          isSelected,
          screen: tab,
          onPress: () => breeders.handleSubscriptionEvents(title),
        }))}
      />

      <CardMenu breeder={menuOf} onChoose={errands.run} onClose={() => setMenuOf(null)} />
      <StatusDialogs status={status} />
      <ActionConfirmationModal {...incoming.question} />
      <BreederWeightSheet {...errands.weights} />
      <ButcheringSheet {...errands.butchering} />
      <ScheduleBreedSheet {...errands.breeding} />
      <NotesSheet {...errands.notes} />
    </MasterView>
  );
}

const styles = StyleSheet.create({
  tab: { flex: 1 },
  rows: { paddingTop: 0 },
});
