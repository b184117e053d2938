/*
 * Lists the farms with the active one marked, and offers a way to the screen that manages them. A
 * tap on a row only reports the farm to the owner; neither the active id nor the sheet is changed
 * here.
 */
import { StyleSheet, View } from 'react-native';

import type { Farm } from '#/api/farms/Farm';
import { FormButton } from '#/ui/buttons/FormButton';
import { palette } from '#/ui/core/palette';
import { ToggleOptionRow } from '#/ui/fields/ToggleOptionRow';
import { PagedList } from '#/ui/lists/PagedList';
import type { AppNavigation } from '#/ui/navigation/AppNavigation';
import { useFarms } from './useFarms';

export type FarmModalProps = {
  navigation: AppNavigation;
  /** Takes the chosen farm, also the active one. Switching is the owner's business. */
  seletedFarm: (farm: Farm) => void;
  closeModal: () => void;
};

/** What a sheet holds to choose one of the account's farms. */
export function FarmModal({ navigation, seletedFarm, closeModal }: FarmModalProps) {
  // The active id comes from the same hook as the list, and comparing it with each row's id sets
  // that row's toggle.
  const { list, activeId } = useFarms();
  return (
    <View style={styles.content}>
      <PagedList
        oneColumn
        empty="No farms yet!"
        list={list}
        renderRow={(farm) => (
          <View style={styles.row}>
            <ToggleOptionRow
              isActive={farm.id === activeId}
              title={farm.name}
              updateToggle={() => seletedFarm(farm)}
            />
          </View>
        )}
      />
      <FormButton
        style={styles.manage}
        title="Manage Farms"
        onPress={() => {
          // Closed first, so the sheet does not stay open over the screen navigated to.
          closeModal();
          // With initial set to false, React Navigation keeps the nested stack's first screen
          // beneath this one, so going back leads there.
          navigation.navigate('MenuList', { screen: 'Fram', initial: false });
        }}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  content: { flex: 1, padding: 16 },
  row: { borderBottomWidth: 1, borderBottomColor: palette.line },
  manage: { marginTop: 10 },
});
