import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { ChoiceTag } from '#/ui/actions/ChoiceTag';
import { FormButton } from '#/ui/buttons/FormButton';
import { AppText } from '#/ui/core/AppText';
import { palette } from '#/ui/core/palette';
import { ThemeConstants } from '#/ui/core/ThemeConstants';
import { BreederDataFields } from '#/ui/tables/breederChoices';

export type ChosenField = (typeof BreederDataFields)[number];

/** Asks which fields the pages of the new breeders have. */
export function BreederFieldsForm({ onNext }: { onNext: (fields: ChosenField[]) => void }) {
  const [chosen, setChosen] = useState<readonly ChosenField[]>([]);
  const toggle = (field: ChosenField) =>
    setChosen(chosen.includes(field) ? chosen.filter((other) => other !== field) : [...chosen, field]);
  // Fewer are not worth a form.
  const isEnough = chosen.length > 1;

  return (
    <>
      <View accessible role="heading">
        <AppText fontType={ThemeConstants.SF_PRO_DISPLAY_BOLD} style={styles.heading}>
          Select Breeder Fields
        </AppText>
      </View>
      <AppText style={styles.text}>
        Select the fields you want to add to your Breeders right now. You can fill in missing fields, at a
        later time in Breeder Profiles. Gather this information for all your breeders.
      </AppText>
      <View style={styles.tags}>
        {BreederDataFields.map((field) => (
          <ChoiceTag
            key={field.id}
            isChosen={chosen.includes(field)}
            role="checkbox"
            title={field.name}
            onPress={() => toggle(field)}
          />
        ))}
      </View>
      <FormButton
        disabled={!isEnough}
        style={styles.next}
        title="Next"
        onPress={() => onNext(BreederDataFields.filter((field) => chosen.includes(field)))}
      />
    </>
  );
}

const styles = StyleSheet.create({
  heading: { fontSize: 20, color: palette.text },
  text: { marginTop: 8, fontSize: 15, lineHeight: 21, color: palette.softText },
  tags: { flexDirection: 'row', flexWrap: 'wrap', gap: 10, marginTop: 16 },
  next: { marginTop: 24 },
});
