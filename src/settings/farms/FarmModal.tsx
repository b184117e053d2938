import { StyleSheet, View } from 'react-native';

import type { Farm } from '#/api/farms/Farm';
import { FormButton } from '#/ui/buttons/FormButton';
import { AppText } from '#/ui/core/AppText';
import { palette } from '#/ui/core/palette';
import { TouchArea } from '#/ui/core/TouchArea';
import { CheckCircle } from '#/ui/lists/CheckCircle';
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
  const { list, activeId } = useFarms();
  return (
    <View style={styles.content}>
      <PagedList
        oneColumn
        empty="No farms yet!"
        list={list}
        renderRow={(farm) => (
          <TouchArea
            aria-checked={farm.id === activeId}
            role="radio"
            style={styles.row}
            onPress={() => seletedFarm(farm)}
          >
            <AppText style={styles.name}>{farm.name}</AppText>
            <CheckCircle checked={farm.id === activeId} />
          </TouchArea>
        )}
      />
      <FormButton
        style={styles.manage}
        title="Manage Farms"
        onPress={() => {
          closeModal();
          navigation.navigate('MenuList', { screen: 'Fram', initial: false });
        }}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  content: { flex: 1, padding: 16 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 52,
    borderBottomWidth: 1,
    borderBottomColor: palette.line,
  },
  name: { flex: 1, fontSize: 16, lineHeight: 22, color: palette.text },
  manage: { marginTop: 10 },
});
