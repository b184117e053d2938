import type { ReactElement } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { AppIcon } from '#/ui/core/AppIcon';
import { AppText } from '#/ui/core/AppText';
import { ModalStyles } from '#/ui/core/ModalStyles';
import { SubjectName } from '#/ui/core/SubjectName';
import { TouchArea } from '#/ui/core/TouchArea';
import { useChoiceAfterClose } from '#/ui/core/useChoiceAfterClose';
import { BottomSheet } from './BottomSheet';

export type MenuRow = {
  /** A glyph of `AppIcon`, or a drawing of about 22 by 22. */
  icon: string | ReactElement;
  label: string;
  onPress: () => void;
  hidden?: boolean;
};

type ActionMenuSheetProps = {
  visible: boolean;
  onClose: () => void;
  /** The name of the animal, litter or other record that the rows act on. */
  subject?: string | null;
  rows: MenuRow[];
  /** Stands in the place of the rows when all are hidden. */
  emptyText?: string;
  backCloses?: boolean;
  backdropCloses?: boolean;
};

/** The menu of a row or a record. A press on an entry calls `onClose`, and the entry runs once the sheet has gone. */
export function ActionMenuSheet({ subject, rows, emptyText, onClose, ...sheet }: ActionMenuSheetProps) {
  const { choose, afterClose } = useChoiceAfterClose(onClose);
  const shown = rows.filter((row) => !row.hidden);

  return (
    <BottomSheet
      {...sheet}
      animation="fade"
      label={subject ? `Menu: ${subject}` : 'Menu'}
      onClose={onClose}
      afterClose={afterClose}
    >
      <View style={styles.head}>
        <SubjectName name={subject} />
      </View>
      <ScrollView style={styles.rows}>
        {shown.map((row) => (
          <TouchArea
            key={row.label}
            style={[ModalStyles.menuview, styles.row]}
            onPress={() => choose(row.onPress)}
          >
            <View style={styles.icon}>
              {typeof row.icon === 'string' ? <AppIcon name={row.icon} size={20} color={grey} /> : row.icon}
            </View>
            <AppText style={ModalStyles.menuTitle}>{row.label}</AppText>
          </TouchArea>
        ))}
        {shown.length === 0 && <AppText style={[ModalStyles.menuTitle, styles.empty]}>{emptyText}</AppText>}
      </ScrollView>
      <TouchArea accessibilityLabel="Close" style={styles.close} onPress={onClose}>
        <AppIcon name="times" size={20} color={grey} />
      </TouchArea>
    </BottomSheet>
  );
}

const grey = '#727272';

const styles = StyleSheet.create({
  close: {
    position: 'absolute',
    top: 0,
    right: 6,
    alignItems: 'center',
    justifyContent: 'center',
    width: 44,
    height: 44,
  },
  head: { justifyContent: 'center', minHeight: 36, marginRight: 50, paddingLeft: 20, paddingTop: 4 },
  rows: { flexGrow: 0, marginBottom: 8 },
  row: { minHeight: 52, paddingHorizontal: 20, gap: 16 },
  icon: { alignItems: 'center', justifyContent: 'center', width: 26 },
  empty: { paddingHorizontal: 20, paddingVertical: 14 },
});
