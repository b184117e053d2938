import { StyleSheet } from 'react-native';

import { MasterView } from '#/ui/core/MasterView';
import { palette } from '#/ui/core/palette';
import { useInsets } from '#/ui/core/useInsets';
import type { ScreenProps } from '#/ui/navigation/AppNavigation';
import { BreederOrLitterPickerScreen } from '#/ui/pickers/BreederOrLitterPickerScreen';

/** The picker of the entry form as a screen of its own. */
export function LinkedRecordScreen({ navigation, route }: ScreenProps<'BreederOrLitterPicker'>) {
  const { categoryType, ...params } = route.params;
  const { top } = useInsets();
  const picker = { ...params, closeModal: navigation.goBack };
  return (
    <MasterView style={[styles.screen, { paddingTop: top }]}>
      {categoryType === 'Breeders' ? (
        <BreederOrLitterPickerScreen {...picker} categoryType="Breeders" />
      ) : (
        <BreederOrLitterPickerScreen {...picker} categoryType="Litters" />
      )}
    </MasterView>
  );
}

const styles = StyleSheet.create({ screen: { backgroundColor: palette.white } });
