import { StyleSheet } from 'react-native';

import { CheckCircle } from '#/ui/cards/CheckCircle';
import { AppText } from '#/ui/core/AppText';
import { palette } from '#/ui/core/palette';
import { TouchArea } from '#/ui/core/TouchArea';
import { useEntry } from './useEntry';

type ToggleOptionRowProps = {
  title: string;
  isActive: boolean;
  updateToggle: () => void;
  /** A switch stands alone; a radio is one of several rows. */
  role?: 'radio' | 'switch';
};

/** One of the few choices of a form. */
export function ToggleOptionRow({ title, isActive, updateToggle, role = 'radio' }: ToggleOptionRowProps) {
  const beginEntry = useEntry(isActive, title);
  return (
    <TouchArea
      aria-checked={isActive}
      role={role}
      style={styles.row}
      onPress={() => {
        // The rows of a radio group are one entry of the form, which their group reports.
        if (role === 'switch') beginEntry();
        updateToggle();
      }}
    >
      <AppText style={styles.title}>{title}</AppText>
      <CheckCircle checked={isActive} />
    </TouchArea>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 46 },
  title: { flex: 1, fontSize: 16, color: palette.text },
});
