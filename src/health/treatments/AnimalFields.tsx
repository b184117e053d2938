import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { ToggleSwitch } from '#/ui/actions/ToggleSwitch';
import { PickerButton } from '#/ui/buttons/PickerButton';
import { AppText } from '#/ui/core/AppText';
import { palette } from '#/ui/core/palette';
import { BreederOrLitterPickerScreen } from '#/ui/pickers/BreederOrLitterPickerScreen';
import { BottomSheet } from '#/ui/sheets/BottomSheet';
import { KitPicker } from './KitPicker';
import type { TreatmentForm } from './useTreatmentForm';

/** The breeder or the kit that a health record is about. */
export function AnimalFields({ form }: { form: TreatmentForm }) {
  const { draft, change, errorOf } = form;
  const { isKit, breeder, litter, kit } = draft;
  const [chooser, setChooser] = useState<'breeder' | 'litter' | 'kit' | null>(null);
  const closeModal = () => setChooser(null);
  const field = (name: 'breeder' | 'litter' | 'kit', title: string) => {
    const errorMessage = errorOf(draft[name]?.id, `The ${title} field is required.`);
    return (
      <PickerButton
        errorMessage={errorMessage}
        isDisabled={name === 'kit' && !litter}
        isError={Boolean(errorMessage)}
        title={`Select ${title}`}
        value={draft[name]?.label}
        onPress={() => setChooser(name)}
      />
    );
  };

  return (
    <>
      <View style={styles.kinds}>
        <AppText style={[styles.kind, !isKit && styles.chosen]}>Breeder</AppText>
        <ToggleSwitch
          accessibilityLabel="The record is about a kit"
          isOn={isKit}
          offColor={palette.primary}
          size="small"
          onToggle={(isOn) => change({ isKit: isOn })}
        />
        <AppText style={[styles.kind, isKit && styles.chosen]}>Kit</AppText>
      </View>
      {isKit ? (
        <>
          {field('litter', 'Litter')}
          {field('kit', 'Kit')}
        </>
      ) : (
        field('breeder', 'Breeder')
      )}

      <BottomSheet height={0.85} visible={chooser !== null} onClose={closeModal}>
        {chooser === 'breeder' && (
          <BreederOrLitterPickerScreen
            isAilment
            categoryType="Breeders"
            closeModal={closeModal}
            selectedId={breeder?.id}
            onSelect={({ id, name }) => change({ breeder: { id, label: name } })}
          />
        )}
        {chooser === 'litter' && (
          <BreederOrLitterPickerScreen
            categoryType="Litter"
            closeModal={closeModal}
            selectedId={litter?.id}
            onSelect={({ id, given_id }) =>
              change({ litter: { id, label: given_id }, kit: id === litter?.id ? kit : null })
            }
          />
        )}
        {chooser === 'kit' && litter && (
          <KitPicker
            closeModal={closeModal}
            litterId={litter.id}
            selectedId={kit?.id}
            onSelect={({ id, given_id }) => change({ kit: { id, label: given_id ?? '' } })}
          />
        )}
      </BottomSheet>
    </>
  );
}

const styles = StyleSheet.create({
  kinds: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 44 },
  kind: { fontSize: 16, color: palette.muted },
  chosen: { color: palette.text },
});
