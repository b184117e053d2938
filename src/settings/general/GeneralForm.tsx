import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { SettingsService } from '#/api/settings/SettingsService';
import { AppAlert } from '#/core/alerts';
import { useSave } from '#/core/hooks/useSave';
import { applyEdit } from '#/core/records/applyEdit';
import { useEdit } from '#/core/records/useEdit';
import { readSettings } from '#/core/settings/currentSettings';
import type { User } from '#/core/settings/UserSettings';
import { hasPush } from '#/platform/push';
import { tellListsOfSettings } from '#/settings/tellListsOfSettings';
import { allPurposes, UsagePurposes } from '#/settings/UsagePurposes';
import { accountOf, adoptAccount } from '#/state/session/account';
import { saveAccount } from '#/state/session/saveAccount';
import { SwitchRow } from '#/ui/actions/SwitchRow';
import { PickerButton } from '#/ui/buttons/PickerButton';
import { ChoiceDialog } from '#/ui/dialogs/ChoiceDialog';
import { AppTextInput } from '#/ui/fields/AppTextInput';
import { FormFrame } from '#/ui/forms/FormFrame';
import type { RootParamList } from '#/ui/navigation/RootParamList';
import { Currencies, DateFormats, DefaultBreed, WeightUnits } from '#/ui/tables/settingsChoices';
import { usePushPermission } from './usePushPermission';

type GeneralFormProps = {
  user: Partial<User>;
  onSaved: RootParamList['General1']['AfterSave'];
  onClose: () => void;
};

type Choice = { id: string; name: string };
const named = (names: readonly string[]): Choice[] => names.map((name) => ({ id: name, name }));

const choosers = [
  { field: 'general_weight_units', label: 'Weight Units', title: 'Weight Unit', rows: named(WeightUnits) },
  { field: 'currency', label: 'Currency', title: 'Currency', rows: Currencies },
  { field: 'date_format', label: 'Date Format', title: 'Date Format', rows: DateFormats },
  { field: 'default_breed', label: 'Default Breed', title: 'Default Breed', rows: named(DefaultBreed) },
] as const;

type Chooser = (typeof choosers)[number];

export function GeneralForm({ user, onSaved, onClose }: GeneralFormProps) {
  const {
    entries: changes,
    edit,
    change,
  } = useEdit<Partial<User>>(() => ({
    currency: user.currency,
    date_format: user.date_format,
    general_weight_units: user.general_weight_units ?? null,
    default_prefix: user.default_prefix ?? '',
    default_breed: user.default_breed ?? '',
    usage_purpose: user.usage_purpose ?? allPurposes,
  }));
  const [opened, setOpened] = useState<Chooser>(choosers[0]);
  const [isChoosing, setChoosing] = useState(false);
  const push = usePushPermission();

  const { save, isSaving } = useSave({
    request: () => saveAccount((newest) => applyEdit(newest.user, edit)),
    isAccepted: (answer) => Boolean(answer?.success),
    async after(answer) {
      // From the choices the server makes the patterns by which the app reads its dates and weights from now on.
      const account = await SettingsService.getSettings().then(accountOf, () => null);
      if (account) adoptAccount(account);
      AppAlert.show('Success', 'Rabbitry information save successfully.');
      const saved = (await readSettings())?.user;
      if (saved) onSaved?.(saved, answer?.features, answer?.help_section);
      tellListsOfSettings();
      onClose();
    },
  });

  const valueOf = ({ field, rows }: Chooser) => rows.find(({ id }) => id === changes[field])?.name;
  return (
    <>
      <FormFrame
        as="screen"
        closing="Back"
        save={{ isSaving, onPress: () => void save() }}
        style={styles.form}
        title="General"
        onClose={onClose}
      >
        {hasPush && (
          <SwitchRow
            isOn={push.isPermitted}
            label="Notifications"
            size="small"
            onToggle={() => void push.openSettings()}
          />
        )}
        {choosers.map((chooser) => (
          <PickerButton
            key={chooser.field}
            isDisabled={isSaving}
            showArrow={false}
            title={chooser.label}
            value={valueOf(chooser)}
            onPress={() => {
              setOpened(chooser);
              setChoosing(true);
            }}
          />
        ))}
        <AppTextInput
          isNew
          label="Default Prefix"
          value={changes.default_prefix}
          onChangeText={(text) => change({ default_prefix: text })}
        />
        <View style={styles.purposes}>
          <UsagePurposes
            chosen={changes.usage_purpose ?? []}
            onChange={(usage_purpose) => change({ usage_purpose })}
          />
        </View>
      </FormFrame>
      <ChoiceDialog<Choice>
        isChosen={({ id }) => id === changes[opened.field]}
        label={({ name }) => name}
        rows={opened.rows}
        title={`Select ${opened.title}`}
        visible={isChoosing}
        onClose={() => setChoosing(false)}
        onPick={({ id }) => {
          change({ [opened.field]: id });
          setChoosing(false);
        }}
      />
    </>
  );
}

const styles = StyleSheet.create({
  // The help button floats below the last row.
  form: { gap: 12, paddingBottom: 80 },
  purposes: { marginTop: 16 },
});
