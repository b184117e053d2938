import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { FormButton } from '../buttons/FormButton';
import { ThemeConstants } from '../core/ThemeConstants';
import { KeyboardScroll } from '../forms/KeyboardScroll';
import { SheetHeader } from '../sheets/SheetHeader';

type FilterSheetProps = {
  title?: string;
  onReset: () => void;
  onCancel: () => void;
  onApply: () => void;
  applyTitle?: string;
  children: ReactNode;
};

/** What narrows a list, as a sheet or a screen holds it. The fields work on a copy until the user applies them. */
export function FilterSheet({
  title = 'Filter By',
  onReset,
  onCancel,
  onApply,
  applyTitle = 'Apply',
  children,
}: FilterSheetProps) {
  return (
    <View style={styles.space}>
      <SheetHeader
        left={{ text: 'Reset', onPress: onReset }}
        right={{ text: 'Cancel', onPress: onCancel }}
        title={title}
      />
      <KeyboardScroll contentContainerStyle={styles.fields}>
        {children}
        <FormButton style={styles.apply} title={applyTitle} onPress={onApply} />
      </KeyboardScroll>
    </View>
  );
}

const styles = StyleSheet.create({
  space: { flex: 1, backgroundColor: ThemeConstants.WHITE_COLOR },
  fields: { alignSelf: 'center', width: '100%', maxWidth: 700, padding: 16, paddingBottom: 32 },
  apply: { marginTop: 24 },
});
