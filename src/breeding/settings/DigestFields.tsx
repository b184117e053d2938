import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { buildSettings } from '#/platform/buildSettings';
import { PickerButton } from '#/ui/buttons/PickerButton';
import { RadiusButton } from '#/ui/buttons/RadiusButton';
import { AppText } from '#/ui/core/AppText';
import { palette } from '#/ui/core/palette';
import { ThemeConstants } from '#/ui/core/ThemeConstants';
import { TouchArea } from '#/ui/core/TouchArea';
import { CheckCircle } from '#/ui/lists/CheckCircle';
import { BottomSheet } from '#/ui/sheets/BottomSheet';
import { DigestWeekDays } from '#/ui/tables/settingsChoices';

import { chainStyles } from './chainStyles';

type Digest = { isOn: boolean; day: string };
type DigestFieldsProps = { digest: Digest; isDisabled: boolean; onChange: (digest: Digest) => void };

/** The weekly e-mail about what is due: whether it comes, and on which day. */
export function DigestFields({ digest, isDisabled, onChange }: DigestFieldsProps) {
  const { isOn, day } = digest;
  const [isChoosing, setChoosing] = useState(false);
  const close = () => setChoosing(false);
  return (
    <>
      <TouchArea
        accessibilityLabel="Weekly Digest"
        aria-checked={isOn}
        role="switch"
        style={styles.row}
        onPress={() => onChange({ isOn: !isOn, day })}
      >
        <AppText style={styles.label}>Weekly Digest</AppText>
        <CheckCircle checked={isOn} />
      </TouchArea>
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
        <View role="radiogroup">
          {DigestWeekDays.filter(({ id }) => id !== '-1').map(({ id, name }) => (
            <TouchArea
              key={id}
              aria-checked={id === day}
              role="radio"
              style={[styles.row, styles.choice]}
              onPress={() => onChange({ isOn, day: id })}
            >
              <AppText style={styles.label}>{name}</AppText>
              <CheckCircle checked={id === day} />
            </TouchArea>
          ))}
        </View>
        <RadiusButton fontSize={17} height={50} radius={7} style={styles.save} title="Save" onPress={close} />
      </BottomSheet>
    </>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', minHeight: 48 },
  choice: { paddingHorizontal: 16 },
  label: { flex: 1, fontSize: 16, color: palette.text },
  save: { margin: 16 },
});
