import { StyleSheet, View } from 'react-native';

import { RadiusButton } from '#/ui/buttons/RadiusButton';
import { palette } from '#/ui/core/palette';
import type { EntryEditor } from './useEntryEditor';

/** Leads from one entry of the pedigree to the one before or after it. */
export function WalkBar({ editor }: { editor: EntryEditor }) {
  const button = (title: string | undefined, step: 1 | -1) =>
    title === undefined ? (
      <View style={styles.half} />
    ) : (
      <RadiusButton
        accessibilityLabel={`${step > 0 ? 'Next' : 'Previous'}: ${title}`}
        fontSize={15}
        height={46}
        isProgress={editor.isSaving}
        left={step < 0}
        progressText="Save changes..."
        radius={7}
        right={step > 0}
        style={styles.half}
        title={title}
        titleStyle={styles.title}
        onPress={() => editor.leave(step)}
      />
    );
  return (
    <View style={styles.bar}>
      {button(editor.previous, -1)}
      {button(editor.next, 1)}
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    gap: 12,
    paddingHorizontal: 16,
    paddingVertical: 10,
    borderTopWidth: 1,
    borderTopColor: palette.line,
    backgroundColor: palette.white,
  },
  half: { flex: 1 },
  // Clear of the chevrons.
  title: { marginHorizontal: 16 },
});
