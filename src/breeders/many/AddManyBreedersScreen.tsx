import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { checkFigures } from '#/core/figures/checkFigures';
import { readFigure } from '#/core/figures/readFigure';
import { AppText } from '#/ui/core/AppText';
import { MasterView } from '#/ui/core/MasterView';
import { palette } from '#/ui/core/palette';
import { ThemeConstants } from '#/ui/core/ThemeConstants';
import { useInsets } from '#/ui/core/useInsets';
import { AppTextInput } from '#/ui/fields/AppTextInput';
import { FormFrame } from '#/ui/forms/FormFrame';
import type { ScreenProps } from '#/ui/navigation/AppNavigation';
import { BreederFieldsForm } from './BreederFieldsForm';

/** Asks how many breeders there are, and what is known of them, before their pages open. */
export function AddManyBreedersScreen({ navigation }: ScreenProps<'AddManyBreeders'>) {
  const insets = useInsets();
  const [breedersCount, setBreedersCount] = useState('2');
  return (
    <MasterView style={[styles.screen, { paddingTop: insets.top }]}>
      <FormFrame
        isUnguarded
        as="sheet"
        closing="Cancel"
        title="Add Multiple Breeders"
        onClose={navigation.goBack}
      >
        <View accessible role="heading">
          <AppText fontType={ThemeConstants.SF_PRO_DISPLAY_BOLD} style={styles.heading}>
            {'How many Breeders\ndo you have?'}
          </AppText>
        </View>
        <AppTextInput
          keyboardType="numeric"
          label="Number of Breeders to add right now"
          value={breedersCount}
          onChangeText={setBreedersCount}
        />
        <AppText style={styles.text}>
          You can schedule breeding events, track litters, add income/expense items, and generate pedigrees
          for Breeders. This tool allows you to create multiple records at a time.
        </AppText>
        <View style={styles.divider} />
        <BreederFieldsForm
          onNext={(selectedFields) => {
            if (!checkFigures('count', breedersCount)) return;
            const count = readFigure(breedersCount, 'count') ?? '';
            navigation.navigate('CreateBreedersStack1', { selectedFields, breedersCount: count });
          }}
        />
      </FormFrame>
    </MasterView>
  );
}

const styles = StyleSheet.create({
  screen: { backgroundColor: palette.white },
  heading: { fontSize: 24, lineHeight: 30, color: palette.text },
  text: { marginTop: 16, fontSize: 15, lineHeight: 21, color: palette.softText },
  divider: { height: 1, marginVertical: 24, backgroundColor: palette.line },
});
