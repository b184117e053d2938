import { StyleSheet } from 'react-native';

import { ActionType } from '#/core/enums/recordActions';
import { kitName } from '#/kits/kitName';
import { AppText } from '#/ui/core/AppText';
import { ThemeConstants } from '#/ui/core/ThemeConstants';
import { ActionConfirmationModal } from '#/ui/dialogs/ActionConfirmationModal';
import { CustomPopModal } from '#/ui/dialogs/CustomPopModal';
import { DeleteConfirmationModal } from '#/ui/dialogs/DeleteConfirmationModal';
import { kitHosts } from './kitHosts';
import type { KitActions } from './useKitActions';

/** Asks before a kit changes. */
export function KitQuestions({ actions }: { actions: KitActions }) {
  const { step, host, confirm, close } = actions;
  const isSaving = step?.isSaving ?? false;
  const name = step ? kitName(step.kit) : '';
  const plain = [
    { change: 'Undo Sold', text: 'Do you want to unmark sold?' },
    { change: 'Died', text: `Do you want to mark ${name} as dead?` },
    { change: 'Breeder', text: kitHosts[host].isBreeder(name) },
  ] as const;
  const question = plain.find(({ change }) => change === step?.at);
  const action = [ActionType.Cull, ActionType.Archive, ActionType.Delete, ActionType.UndoButcher].find(
    (type) => type === step?.at,
  );
  return (
    <>
      <CustomPopModal
        title="Confirmation"
        visible={question !== undefined}
        footerButtons={[
          { title: 'No', isDisabled: isSaving, onPress: close },
          {
            title: isSaving ? 'Saving...' : 'Yes',
            isDisabled: isSaving,
            onPress: () => question && confirm(question.change),
          },
        ]}
        onRequestClose={() => !isSaving && close()}
      >
        <AppText style={styles.question}>{question?.text}</AppText>
      </CustomPopModal>
      <ActionConfirmationModal
        actionType={action ?? ActionType.None}
        itemName={action === ActionType.UndoButcher ? 'this kit' : name}
        visible={action !== undefined}
        onOtherActionPress={() =>
          confirm(action === ActionType.Delete ? ActionType.Archive : ActionType.Delete)
        }
        onRequestClose={close}
        onYesPress={() => action && confirm(action)}
      />
      <DeleteConfirmationModal
        deleteTitle="Unarchive"
        deletingTitle="Unarchiving..."
        highlightMessage={name}
        message="unarchive"
        visible={step?.at === 'UnArchive'}
        onCancel={close}
        onDelete={() => confirm('UnArchive')}
      />
    </>
  );
}

const styles = StyleSheet.create({
  question: {
    paddingHorizontal: 20,
    paddingVertical: 24,
    fontSize: 16,
    lineHeight: 22,
    textAlign: 'center',
    color: ThemeConstants.PRIMARY_FONT_COLOR,
  },
});
