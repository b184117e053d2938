import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import type { Breeder } from '#/api/breeders/Breeder';
import { LitterSorting } from '#/core/enums/listChoices';
import { useCachedRecord } from '#/core/hooks/useCachedRecord';
import { litterFilter } from '#/litters/filters/litterFilter';
import { LitterFilterSheet } from '#/litters/filters/LitterFilterSheet';
import { LitterActionSheets } from '#/litters/status/LitterActionSheets';
import { useLitterActions } from '#/litters/status/useLitterActions';
import { useAppSelector } from '#/state/store';
import { HeaderTab } from '#/ui/headers/HeaderTab';
import { FilterTags } from '#/ui/lists/FilterTags';
import { ListToolbar } from '#/ui/lists/ListToolbar';
import { PagedList } from '#/ui/lists/PagedList';
import type { AppNavigation } from '#/ui/navigation/AppNavigation';
import { BreederLitterCard } from './BreederLitterCard';
import { breederLitters } from './breederLitters';

export type BreederLittersTabProps = {
  navigation: AppNavigation;
  breeder: Breeder;
};

const tabs = [
  { title: 'Active', isArchived: false },
  { title: 'Archived', isArchived: true },
];

/** The litters of the breeder whose profile is open. */
export function BreederLittersTab({ navigation, breeder }: BreederLittersTabProps) {
  const { rabbitEdit, rabbitDelete } = useAppSelector((state) => state.hideView);
  const [isArchived, setArchived] = useState(false);
  const [sorting, setSorting] = useState<LitterSorting>(LitterSorting.Enum.AgeAscending);
  const [filter, setFilter] = useState(litterFilter.empty);
  const [isFiltering, setFiltering] = useState(false);
  const question = { breederId: breeder.id, isArchived, sorting, filter };
  const { record, ...loading } = useCachedRecord(breederLitters, question);
  const { reload } = loading;
  const actions = useLitterActions({
    host: 'breeder',
    navigation,
    onEdited: reload,
    afterSave: reload,
    onStatusChanged: reload,
  });

  const list = (
    <View style={styles.tab}>
      <ListToolbar
        sort={{ items: LitterSorting.Types, selectedItem: sorting, onChange: setSorting }}
        title="Litters"
        onFilter={() => setFiltering(true)}
      />
      <FilterTags
        tags={litterFilter.tags(filter)}
        onRemove={(key) => setFilter(litterFilter.without(filter, key))}
      />
      <PagedList
        contentStyle={styles.rows}
        empty="No litters found!"
        list={{ ...loading, rows: record ?? [], isRefused: false }}
        renderRow={(litter) => (
          <BreederLitterCard
            key={litter.id}
            breederSex={breeder.sex}
            canDelete={rabbitDelete}
            canEdit={rabbitEdit}
            isArchive={isArchived}
            litter={litter}
            onErrand={(errand) => actions.run(errand, litter)}
            onMenuPress={() => actions.openMenu(litter)}
            onPress={() =>
              navigation.navigate('LitterProfile', {
                litterId: litter.id,
                litterDetail: litter,
                loadLitters: reload,
              })
            }
          />
        )}
      />
    </View>
  );

  return (
    <>
      <HeaderTab
        tabs={tabs.map((tab) => ({
          title: tab.title,
          isSelected: tab.isArchived === isArchived,
          screen: list,
          onPress: () => setArchived(tab.isArchived),
        }))}
      />
      <LitterActionSheets actions={actions} />
      <LitterFilterSheet
        closeModal={() => setFiltering(false)}
        filterOptions={filter}
        visible={isFiltering}
        onSubmit={setFilter}
      />
    </>
  );
}

const styles = StyleSheet.create({
  tab: { flex: 1 },
  rows: { paddingTop: 0 },
});
