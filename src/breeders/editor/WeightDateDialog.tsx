import { StyleSheet, View } from 'react-native';

import { type Day, dayAt, midnight } from '#/core/dates/Day';
import { AppText } from '#/ui/core/AppText';
import { palette } from '#/ui/core/palette';
import { DatePicker } from '#/ui/dates/DatePicker';
import { DialogFooter } from '#/ui/dialogs/DialogFooter';
import { DialogFrame } from '#/ui/dialogs/DialogFrame';

type WeightDateDialogProps = {
  visible: boolean;
  day: Day;
  onChange: (day: Day) => void;
  close: () => void;
};

/** Asks on which day a breeder was weighed first, which older records don't tell. */
export function WeightDateDialog({ visible, day, onChange, close }: WeightDateDialogProps) {
  return (
    <DialogFrame
      footer={
        <DialogFooter
          buttons={[
            { title: 'Cancel', onPress: close },
            { title: 'Add date', onPress: close },
          ]}
        />
      }
      header="none"
      visible={visible}
      onRequestClose={close}
    >
      <View style={styles.body}>
        <AppText style={styles.text}>Please Add Existing Breeder Weight Date</AppText>
        <DatePicker date={midnight(day)} title="Date" onChange={(picked) => onChange(dayAt(picked))} />
      </View>
    </DialogFrame>
  );
}

const styles = StyleSheet.create({
  body: { padding: 20 },
  text: { fontSize: 16, lineHeight: 22, color: palette.text },
});
