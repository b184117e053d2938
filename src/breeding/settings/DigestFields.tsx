import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { buildSettings } from '#/platform/buildSettings';
import { PickerButton } from '#/ui/buttons/PickerButton';
import { FormButton } from '#/ui/buttons/FormButton';
import { AppText } from '#/ui/core/AppText';
import { ThemeConstants } from '#/ui/core/ThemeConstants';
import { RadioRows } from '#/ui/fields/RadioRows';
import { ToggleOptionRow } from '#/ui/fields/ToggleOptionRow';
import { BottomSheet } from '#/ui/sheets/BottomSheet';
import { DigestWeekDays } from '#/ui/tables/settingsChoices';
import { chainStyles } from './chainStyles';

type Digest = { isOn: boolean; day: string };
type DigestFieldsProps = { digest: Digest; isDisabled: boolean; onChange: (digest: Digest) => void };

const days = DigestWeekDays.filter(({ id }) => id !== '-1').map(({ id, name }) => ({
  value: id,
  title: name,
}));

/** The weekly e-mail about what is due: whether it comes, and on which day. */
export function DigestFields({ digest, isDisabled, onChange }: DigestFieldsProps) {
  const { isOn, day } = digest;
  const [isChoosing, setChoosing] = useState(false);
  const close = () => setChoosing(false);
  return (
    <>
      <ToggleOptionRow
        isActive={isOn}
        role="switch"
        title="Weekly Digest"
        updateToggle={() => onChange({ isOn: !isOn, day })}
      />
      {isOn && (
        <>
          <PickerButton
            isDisabled={isDisabled}
            title="Select day of the week"
            value={DigestWeekDays.find(({ id }) => id === day)?.name}
            onPress={() => setChoosing(true)}
          />
          {Boolean(buildSettings.supportEmail) && (
            <AppText style={chainStyles.note}>
              {'Add '}
              <AppText fontType={ThemeConstants.HELVETICA_BOLD}>{buildSettings.supportEmail}</AppText>
              {' to your contacts and/or whitelist'}
            </AppText>
          )}
        </>
      )}
      <BottomSheet
        right={{ text: 'Cancel', onPress: close }}
        title="Select a day"
        visible={isChoosing}
        onClose={close}
      >
        <View style={styles.days}>
          <RadioRows
            hidesLabel
            label="Day of the week"
            options={days}
            value={day}
            onChange={(chosen) => onChange({ isOn, day: chosen })}
          />
        </View>
        <FormButton style={styles.save} title="Save" onPress={close} />
      </BottomSheet>
    </>
  );
}

const styles = StyleSheet.create({
  days: { paddingHorizontal: 16 },
  save: { margin: 16 },
});
