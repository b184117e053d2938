import { type ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';

import { FormButton } from '#/ui/buttons/FormButton';
import type { FormSave } from '#/ui/forms/FormFrame';
import { MissedButton } from './MissedButton';

type PlanButtonsProps = {
  /** What "MISSED" needs. It is left out until the server has the breeding. */
  missed?: ComponentProps<typeof MissedButton> | false;
  /** What "SAVE" needs. It is left out where the header has the button. */
  save?: FormSave;
};

/** The buttons below a form about a breeding. */
export function PlanButtons({ missed, save }: PlanButtonsProps) {
  return (
    <View style={styles.row}>
      {missed && <MissedButton {...missed} style={styles.share} />}
      {save && (
        <FormButton
          disabled={save.isDisabled}
          isProgress={save.isSaving}
          progressText={save.progressText}
          style={styles.share}
          title="SAVE"
          onPress={save.onPress}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 12, marginTop: 24 },
  share: { flex: 1 },
});
