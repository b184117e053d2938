import { StyleSheet } from 'react-native';

import { isShown } from '#/pedigree/card/cardLook';
import { isTablet } from '#/platform/device';
import { SwitchRow } from '#/ui/actions/SwitchRow';
import { palette } from '#/ui/core/palette';
import { OptionsPicker } from '#/ui/fields/OptionsPicker';
import { Generation, PedigreeField } from '#/ui/tables/pedigreeChoices';
import { GenerationsNote } from './GenerationsNote';
import { SettingsHeading } from './SettingsHeading';
import type { PedigreeSettingsForm } from './usePedigreeSettings';

const generations = Generation.map(({ id }) => ({ id, name: String(id) }));

/** What the cards show, and how many generations there are. */
export function PedigreeContentScreen({
  settings,
  onChange,
  toggleSwitch,
  generationError,
}: PedigreeSettingsForm) {
  return (
    <>
      <SettingsHeading
        text="You can choose which fields you want to show or hide on your peidgree."
        title="Content Settings"
      />
      {PedigreeField.map(({ name, lable }) => {
        const isVisible = isShown(settings, name);
        return (
          <SwitchRow
            key={name}
            isOn={isVisible}
            label={lable}
            state={isVisible ? 'Visible' : 'Hidden'}
            style={styles.row}
            onToggle={() => toggleSwitch(name)}
          />
        );
      })}
      <OptionsPicker
        errorMessage={generationError}
        options={generations}
        selectedOption={generations.find(({ id }) => id === Number(settings.generations))}
        showArrow={false}
        title="No. of generations"
        onSelect={({ id }) => onChange({ generations: id })}
      />
      {!isTablet && <GenerationsNote />}
    </>
  );
}

const styles = StyleSheet.create({
  row: { borderBottomWidth: 1, borderBottomColor: palette.line },
});
