import { useState } from 'react';
import { StyleSheet } from 'react-native';

import { QuickActionType } from '#/core/enums/buttons';
import { CageCardOrientations, CageCardSizes } from '#/core/enums/cageCards';
import { useUnsavedChanges } from '#/core/hooks/useUnsavedChanges';
import { QuickActionButton } from '#/ui/actions/QuickActionButton';
import { SwitchRow } from '#/ui/actions/SwitchRow';
import { MasterView } from '#/ui/core/MasterView';
import { AppTextInput } from '#/ui/fields/AppTextInput';
import { OptionsPicker } from '#/ui/fields/OptionsPicker';
import { FormFrame } from '#/ui/forms/FormFrame';
import type { ScreenProps } from '#/ui/navigation/AppNavigation';
import { CageCardData } from '#/ui/tables/CageCardData';
import { templateDraft } from './templateDraft';

const { Types, Sizes, Orientations } = CageCardData;

/** What kind of card a template makes. Its fields are placed, and it is saved, on the next screen. */
export function CreateOrUpdateCageCardScreen({ navigation, route }: ScreenProps<'CreateOrUpdateCageCard'>) {
  const { template, onSave } = route.params ?? {};
  const [draft, setDraft] = useState(() => templateDraft.of(template));
  const finished = templateDraft.finished(draft);
  const entries = useUnsavedChanges();

  function next() {
    if (!finished) return;
    navigation.navigate('CreateOrUpdateTemplate', {
      template: finished,
      before: template && templateDraft.known(templateDraft.of(template)),
      keepFields(fields) {
        entries.note('fields', true);
        setDraft((latest) => ({ ...latest, fields }));
      },
      onSave,
    });
  }

  return (
    <MasterView>
      <FormFrame
        as="screen"
        save={{ title: 'Next', isSaving: false, isDisabled: !finished, onPress: next }}
        style={styles.form}
        title={`${template ? 'Edit' : 'New'} Template`}
        onClose={navigation.goBack}
      >
        <AppTextInput label="Name" value={draft.name} onChangeText={(name) => setDraft({ ...draft, name })} />
        <OptionsPicker
          options={Types}
          selectedOption={Types.find(({ id }) => id === draft.type)}
          title="Type"
          onSelect={({ id }) => setDraft({ ...draft, type: id })}
        />
        <OptionsPicker
          options={Sizes}
          selectedOption={Sizes.find(({ id }) => id === draft.size)}
          title="Size"
          onSelect={({ id }) => setDraft(templateDraft.withSize(draft, id))}
        />
        <OptionsPicker
          isDisabled={draft.size === CageCardSizes.Large}
          options={Orientations}
          selectedOption={Orientations.find(({ id }) => id === draft.orientation)}
          title="Orientation"
          onSelect={({ id }) => setDraft(templateDraft.withOrientation(draft, id))}
        />
        {draft.orientation === CageCardOrientations.Vertical && (
          <SwitchRow
            isOn={draft.hole === '1'}
            label="Hole"
            state={draft.hole === '1' ? 'Yes' : 'No'}
            onToggle={(isOn) => setDraft({ ...draft, hole: isOn ? '1' : '0' })}
          />
        )}
      </FormFrame>
      {template && (
        <QuickActionButton
          actiontype={QuickActionType.Print}
          onPress={() =>
            navigation.navigate('PrintCageCard', { selectedTemplate: template, taskType: template.type })
          }
        />
      )}
    </MasterView>
  );
}

// The last field stays clear of the floating button.
const styles = StyleSheet.create({ form: { paddingBottom: 100 } });
