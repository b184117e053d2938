import { type ReactNode, useState } from 'react';
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';

import { refreshChecks } from '#/core/hooks/prefetchChecks';
import { AppText } from '#/ui/core/AppText';
import { palette } from '#/ui/core/palette';
import { ThemeConstants } from '#/ui/core/ThemeConstants';
import { CustomPopModal } from './CustomPopModal';
import { otherAction } from './otherAction';

type NamedRecord = { name?: string | null; cage?: string | null };

type DeleteConfirmationModalProps = {
  visible: boolean;
  afterClose?: () => void;
  title?: string;
  /** The name of the record, where the question doesn't say it. */
  subject?: string | null;
  hideHeader?: boolean;
  /** What follows "Do you want to". */
  message?: string;
  highlightMessage?: string | null;
  /** The records concerned, when there are several. */
  showName?: readonly NamedRecord[] | null;
  deleteTitle?: string;
  deletingTitle?: string;
  isDeletedDisable?: boolean;
  /** Also offers to archive instead of deleting, or to delete instead of archiving. */
  isOtherActionDisplay?: boolean;
  onDelete?: () => void;
  onOtherPress?: () => void;
  onCancel?: () => void;
  children?: ReactNode;
};

/** Asks before something is deleted, archived or undone. Once confirmed it is locked until its owner hides it. */
export function DeleteConfirmationModal({
  visible,
  afterClose,
  title = 'Confirmation',
  subject,
  hideHeader,
  message = 'delete',
  highlightMessage,
  showName,
  deleteTitle = 'Delete',
  deletingTitle = 'Deleting...',
  isDeletedDisable = false,
  isOtherActionDisplay = false,
  onDelete,
  onOtherPress,
  onCancel,
  children,
}: DeleteConfirmationModalProps) {
  const { height } = useWindowDimensions();
  const [isDeleting, setDeleting] = useState(false);
  if (!visible && isDeleting) setDeleting(false);

  const other = isOtherActionDisplay ? otherAction(deleteTitle) : undefined;
  const confirming = (label: string, run?: () => void) => ({
    title: isDeleting ? deletingTitle : label,
    isDisabled: isDeletedDisable || isDeleting,
    onPress: () => {
      setDeleting(true);
      refreshChecks();
      run?.();
    },
  });

  return (
    <CustomPopModal
      afterClose={afterClose}
      hideHeader={hideHeader}
      subject={subject}
      title={title}
      visible={visible}
      footerButtons={[
        { title: 'Cancel', isDisabled: isDeleting, onPress: onCancel },
        confirming(deleteTitle, onDelete),
        ...(other ? [confirming(other, onOtherPress)] : []),
      ]}
      // Without this call `visible` would stay true at the owner, which then couldn't open the dialog again.
      onRequestClose={() => !isDeleting && onCancel?.()}
    >
      <View style={styles.body}>
        <AppText style={styles.question}>
          {`Do you want to ${message}`}
          {Boolean(highlightMessage) && (
            <AppText fontType={ThemeConstants.HELVETICA_BOLD}>{`\u00a0${highlightMessage}`}</AppText>
          )}
        </AppText>
        {showName && (
          <ScrollView contentContainerStyle={styles.names} style={[styles.list, { maxHeight: height * 0.7 }]}>
            {showName.map(({ name, cage }, index) => (
              <View key={index} style={styles.record}>
                <AppText style={styles.bullet}>•</AppText>
                <AppText fontType={ThemeConstants.SF_PRO_DISPLAY} style={styles.name}>
                  {name?.toUpperCase()}
                  {Boolean(cage) && (
                    <AppText
                      fontType={ThemeConstants.SF_PRO_DISPLAY}
                      style={styles.cage}
                    >{` (${cage})`}</AppText>
                  )}
                </AppText>
              </View>
            ))}
          </ScrollView>
        )}
        {children}
      </View>
    </CustomPopModal>
  );
}

const styles = StyleSheet.create({
  body: { flexShrink: 1, paddingVertical: 15, paddingHorizontal: 20 },
  question: {
    fontSize: 15,
    lineHeight: 22,
    color: palette.text,
    textAlign: 'center',
  },
  list: { flexGrow: 0, flexShrink: 1 },
  names: { paddingHorizontal: 15, paddingBottom: 15 },
  record: { flexDirection: 'row', alignItems: 'center' },
  bullet: { marginTop: 3, marginRight: 6, fontSize: 31, color: '#02a05b' },
  name: { flexShrink: 1, fontSize: 14, color: palette.text },
  cage: { fontSize: 18 },
});
