import { StyleSheet, View } from 'react-native';

import type { UsagePurpose } from '#/core/settings/UserSettings';
import { SwitchRow } from '#/ui/actions/SwitchRow';
import { AppText } from '#/ui/core/AppText';
import { palette } from '#/ui/core/palette';
import { ThemeConstants } from '#/ui/core/ThemeConstants';

const purposes: { value: UsagePurpose; label: string }[] = [
  { value: 'pets', label: 'Pets' },
  { value: 'show', label: 'Show' },
  { value: 'wool', label: 'Wool / Fiber (shearing)' },
  { value: 'pelts', label: 'Pelts (fur)' },
  { value: 'meat', label: 'Meat' },
];

export const allPurposes = purposes.map(({ value }) => value);

type UsagePurposesProps = {
  chosen: readonly UsagePurpose[];
  /** The purposes stay in the order of the list. */
  onChange: (chosen: UsagePurpose[]) => void;
};

/** What the rabbits are bred for; some of the app is only for some purposes. */
export function UsagePurposes({ chosen, onChange }: UsagePurposesProps) {
  const toggle = (value: UsagePurpose, isOn: boolean) =>
    onChange(allPurposes.filter((purpose) => (purpose === value ? isOn : chosen.includes(purpose))));
  return (
    <View style={styles.block}>
      <AppText fontType={ThemeConstants.HELVETICA_BOLD} style={styles.heading}>
        What are you breeding rabbits for?
      </AppText>
      <AppText style={styles.note}>
        Select all that apply. This will help us customize your experience of using Quillmere.
      </AppText>
      {purposes.map(({ value, label }) => (
        <SwitchRow
          key={value}
          isOn={chosen.includes(value)}
          label={label}
          size="small"
          style={styles.purpose}
          onToggle={(isOn) => toggle(value, isOn)}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  block: { gap: 4 },
  heading: { fontSize: 17, lineHeight: 23, color: palette.text },
  note: { fontSize: 14, lineHeight: 20, color: palette.muted },
  purpose: { minHeight: 44 },
});
