import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { ActionType } from '#/core/enums/recordActions';
import { refreshChecks } from '#/core/hooks/prefetchChecks';
import { ProgressIndicator } from '#/ui/buttons/ProgressIndicator';
import { AppText } from '#/ui/core/AppText';
import { palette } from '#/ui/core/palette';
import { ThemeConstants } from '#/ui/core/ThemeConstants';
import { useDerivedState } from '#/ui/core/useDerivedState';
import { DialogButtons } from './DialogButtons';
import { DialogFrame, type DialogFrameProps } from './DialogFrame';
import { otherAction } from './otherAction';

type ActionConfirmationModalProps = Pick<
  DialogFrameProps,
  | 'visible'
  | 'subject'
  | 'onRequestClose'
  | 'afterClose'
  | 'autoDismiss'
  | 'animationType'
  | 'backgroundColor'
> & {
  actionType: ActionType;
  title?: string;
  /** The record that the question names. */
  itemName?: string | null;
  onYesPress?: () => void;
  onNoPress?: () => void;
  /** The extra button: deleting in place of archiving or culling, archiving in place of deleting. */
  onOtherActionPress?: () => void;
  /** The user has no right to the action of the extra button. */
  hidesOtherAction?: boolean;
};

const asked: ActionType[] = [
  ActionType.Archive,
  ActionType.Delete,
  ActionType.Cull,
  ActionType.UndoButcher,
  ActionType.Decline,
];

const progressTexts: Partial<Record<ActionType, string>> = {
  [ActionType.Archive]: 'Archiving...',
  [ActionType.Delete]: 'Deleting...',
  [ActionType.Cull]: 'Culling...',
};

/** "Do you want to archive …?" After a choice it shows progress until its owner hides it. */
export function ActionConfirmationModal(props: ActionConfirmationModalProps) {
  const {
    actionType,
    title,
    itemName,
    onYesPress,
    onNoPress,
    onOtherActionPress,
    hidesOtherAction,
    ...frame
  } = props;
  const [isVisible, setVisible] = useDerivedState(props, ({ visible }) => visible);
  const [progress, setProgress] = useState<string | null>(null);
  if (!isVisible && progress !== null) setProgress(null);

  const other = hidesOtherAction ? undefined : otherAction(actionType);
  const question = asked.includes(actionType)
    ? `Do you want to ${actionType.toLowerCase()} ${itemName ?? ''}?`
    : undefined;

  function close() {
    frame.onRequestClose?.();
    setVisible(false);
  }

  function choose(action: ActionType, run?: () => void) {
    setProgress(progressTexts[action] ?? '');
    refreshChecks();
    run?.();
  }

  return (
    <DialogFrame
      {...frame}
      header={title ? 'fixed' : 'none'}
      title={title ?? question}
      visible={isVisible}
      onRequestClose={close}
      footer={
        progress === null ? (
          <DialogButtons
            height={40}
            buttons={[
              {
                title: 'Yes',
                color: blue,
                isBold: true,
                onPress: () => choose(actionType, onYesPress),
              },
              {
                title: 'No',
                onPress: () => {
                  close();
                  onNoPress?.();
                },
              },
              ...(other
                ? [
                    {
                      title: other,
                      color: palette.danger,
                      isBold: true,
                      onPress: () => choose(other, onOtherActionPress),
                    },
                  ]
                : []),
            ]}
          />
        ) : (
          <View aria-live="polite" style={styles.progress}>
            <AppText fontType={ThemeConstants.HELVETICA_BOLD} style={styles.progressText}>
              {progress}
            </AppText>
            <ProgressIndicator color={palette.text} size="small" style={styles.spinner} />
          </View>
        )
      }
    >
      {question !== undefined && <AppText style={styles.question}>{question}</AppText>}
    </DialogFrame>
  );
}

const blue = '#15A4FA';

const styles = StyleSheet.create({
  question: { paddingVertical: 30, paddingHorizontal: 15, fontSize: 17, lineHeight: 18, textAlign: 'center' },
  progress: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    height: 40,
    borderTopWidth: 1,
    borderTopColor: palette.line,
    backgroundColor: palette.white,
  },
  progressText: { marginRight: 6, fontSize: 15, color: blue },
  spinner: { flexGrow: 0, flexBasis: 20 },
});
