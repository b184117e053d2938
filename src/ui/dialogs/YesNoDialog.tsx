import { StyleSheet, View } from 'react-native';

import { AppText } from '#/ui/core/AppText';
import { palette } from '#/ui/core/palette';
import { ThemeConstants } from '#/ui/core/ThemeConstants';
import { CustomPopModal } from './CustomPopModal';

type YesNoDialogProps = {
  visible: boolean;
  title?: string;
  /** The name of the record, where the question doesn't say it. */
  subject?: string | null;
  question: string;
  /** What should make the user think twice. */
  warning?: string;
  /** What "Yes" has started is under way. */
  isBusy?: boolean;
  busyTitle?: string;
  onYes: () => void;
  /** Also runs at the system's back. */
  onNo: () => void;
  afterClose?: () => void;
};

/** A question to be answered with yes or no. The owner hides it. */
export function YesNoDialog({
  title,
  question,
  warning,
  isBusy = false,
  busyTitle = 'Saving...',
  onYes,
  onNo,
  ...frame
}: YesNoDialogProps) {
  return (
    <CustomPopModal
      {...frame}
      footerButtons={[
        { title: 'No', isDisabled: isBusy, onPress: onNo },
        { title: isBusy ? busyTitle : 'Yes', isDisabled: isBusy, onPress: onYes },
      ]}
      hideHeader={!title}
      title={title}
      onRequestClose={() => !isBusy && onNo()}
    >
      <View style={styles.body}>
        <AppText style={styles.question}>{question}</AppText>
        {Boolean(warning) && <AppText style={[styles.question, styles.warning]}>{warning}</AppText>}
      </View>
    </CustomPopModal>
  );
}

const styles = StyleSheet.create({
  body: { gap: 6, paddingHorizontal: 20, paddingVertical: 24 },
  question: { fontSize: 16, lineHeight: 22, textAlign: 'center', color: palette.text },
  warning: { color: ThemeConstants.DOE4COLOR },
});
