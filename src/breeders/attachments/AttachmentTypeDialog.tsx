import { StyleSheet } from 'react-native';

import { AppIcon } from '#/ui/core/AppIcon';
import { AppText } from '#/ui/core/AppText';
import { palette } from '#/ui/core/palette';
import { TouchArea } from '#/ui/core/TouchArea';
import { useChoiceAfterClose } from '#/ui/core/useChoiceAfterClose';
import { CustomPopModal } from '#/ui/dialogs/CustomPopModal';

type AttachmentTypeDialogProps = {
  visible: boolean;
  onClose: () => void;
  takePhoto: () => void;
  pickFile: () => void;
};

/** Asks where a file comes from. The system's own window opens when this one has gone. */
export function AttachmentTypeDialog({ visible, onClose, takePhoto, pickFile }: AttachmentTypeDialogProps) {
  const { choose, afterClose } = useChoiceAfterClose(onClose);
  const choices = [
    { title: 'Camera', icon: 'camera', open: takePhoto },
    { title: 'Pick File', icon: 'file-alt', open: pickFile },
  ];

  return (
    <CustomPopModal
      autoDismiss
      afterClose={afterClose}
      title="Select Attachment Type"
      visible={visible}
      onRequestClose={onClose}
    >
      {choices.map(({ title, icon, open }) => (
        <TouchArea key={title} style={styles.row} onPress={() => choose(open)}>
          <AppIcon color={palette.primary} name={icon} size={20} style={styles.icon} />
          <AppText style={styles.title}>{title}</AppText>
        </TouchArea>
      ))}
    </CustomPopModal>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 14, minHeight: 54, paddingHorizontal: 20 },
  icon: { width: 26, textAlign: 'center' },
  title: { fontSize: 16, color: palette.text },
});
