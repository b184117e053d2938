import { type ReactNode, useRef, useState } from 'react';
import { type LayoutChangeEvent, ScrollView, StyleSheet } from 'react-native';

import { AppIcon } from '#/ui/core/AppIcon';
import { AppText } from '#/ui/core/AppText';
import { palette } from '#/ui/core/palette';
import { TouchArea } from '#/ui/core/TouchArea';
import { DialogFooter } from './DialogFooter';
import { DialogFrame } from './DialogFrame';
import type { FooterButton } from './footerLooks';

type ChoiceDialogProps<Row> = {
  visible: boolean;
  title: string;
  rows: readonly Row[];
  label: (row: Row) => string;
  isChosen: (row: Row) => boolean;
  onPick: (row: Row) => void;
  onClose: () => void;
  autoDismiss?: boolean;
  footerButtons?: FooterButton[];
  /** Stands in the place of the rows when there are none. */
  empty?: ReactNode;
};

/** A list of choices with a mark on the chosen one. The owner closes it when one is picked. */
export function ChoiceDialog<Row>({
  visible,
  title,
  rows,
  label,
  isChosen,
  onPick,
  onClose,
  autoDismiss = true,
  footerButtons = [],
  empty,
}: ChoiceDialogProps<Row>) {
  return (
    <DialogFrame
      autoDismiss={autoDismiss}
      footer={footerButtons.length > 0 && <DialogFooter buttons={footerButtons} />}
      title={title}
      visible={visible}
      onRequestClose={onClose}
    >
      {rows.length === 0 ? (
        empty
      ) : (
        <ChoiceRows isChosen={isChosen} label={label} rows={rows} onPick={onPick} />
      )}
    </DialogFrame>
  );
}

type ChoiceRowsProps<Row> = Pick<ChoiceDialogProps<Row>, 'rows' | 'label' | 'isChosen' | 'onPick'>;

function ChoiceRows<Row>({ rows, label, isChosen, onPick }: ChoiceRowsProps<Row>) {
  const list = useRef<ScrollView>(null);
  const [chosenAtFirst] = useState(() => rows.findIndex(isChosen));

  /** A long list opens where the choice is. */
  function reveal({ nativeEvent: { layout } }: LayoutChangeEvent) {
    list.current?.scrollTo({ y: Math.max(0, layout.y - 2 * layout.height), animated: false });
  }

  return (
    <ScrollView ref={list} keyboardShouldPersistTaps="handled" showsVerticalScrollIndicator={false}>
      {rows.map((row, index) => (
        <TouchArea
          key={index}
          aria-checked={isChosen(row)}
          role="radio"
          style={[styles.row, index < rows.length - 1 && styles.parted]}
          onLayout={index === chosenAtFirst ? reveal : undefined}
          onPress={() => onPick(row)}
        >
          <AppText style={styles.label}>{label(row)}</AppText>
          {isChosen(row) && <AppIcon name="check" size={18} color={palette.info} />}
        </TouchArea>
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 48,
    paddingHorizontal: 20,
    paddingVertical: 8,
  },
  parted: { borderBottomWidth: 1, borderBottomColor: palette.line },
  label: { flex: 1, fontSize: 16, color: palette.text },
});
